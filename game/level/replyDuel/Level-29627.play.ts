import type { Play } from '../../../player/player.ts';
import type scene from './Level-29627.scene.ts';
import { say } from './replies.play.ts';

type Level = Play<typeof scene>;

export const win: Level = player => say(player, '++++-+++++');
/** The second wrong answer is one too many. */
export const lose: Level = player => say(player, '-+-');
