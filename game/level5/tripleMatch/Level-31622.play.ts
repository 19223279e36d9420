import type { Play } from '../../../player/player.ts';
import type scene from './Level-31622.scene.ts';
import { fillUp, sortShelf } from './tripleMatch.play.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await sortShelf(player);
  await player.until(() => player.sees('boss'), 'nobody is left on the shelf');
  await player.wait(5);
  await sortShelf(player);
};

/** Pulling everything to the front leaves no room in the end. */
export const lose: Level = player => sortShelf(player, fillUp);
