import type { Play } from '../../../player/player.ts';
import type scene from './Level-31623.scene.ts';
import { fillUp, sortShelf } from './tripleMatch.play.ts';

type Level = Play<typeof scene>;

export const win: Level = player => sortShelf(player);

/** Pulling everything to the front leaves no room in the end. */
export const lose: Level = player => sortShelf(player, fillUp);
