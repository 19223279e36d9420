import type scene from './Level-30540.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** There is a harmless reason for everything, also for the last one. */
export default class Level30540 extends ReplyDuelLevel<typeof scene> {}
