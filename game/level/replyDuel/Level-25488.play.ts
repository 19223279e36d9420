import type { Play } from '../../../player/player.ts';
import type scene from './Level-25488.scene.ts';
import { say } from './replies.play.ts';

type Level = Play<typeof scene>;

export const win: Level = player => say(player, '++++++++');
/** One heart is enough. */
export const winWithOneHeart: Level = player => say(player, '-++++++-');
export const lose: Level = player => say(player, '-+--');
