import type { Play } from '../../../player/player.ts';
import type scene from './Level-29622.scene.ts';
import { say } from './replies.play.ts';

type Level = Play<typeof scene>;

export const win: Level = player => say(player, '++++++++');
/** The first wrong word is the last one. */
export const lose: Level = player => say(player, '++-');
