import type { Play } from '../../../player/player.ts';
import type scene from './Level-24917.scene.ts';
import { say } from './replies.play.ts';

type Level = Play<typeof scene>;

export const win: Level = player => say(player, '+++-+-+-');
/** Half of the answers aren't enough. */
export const lose: Level = player => say(player, '+-+-+-+-');
