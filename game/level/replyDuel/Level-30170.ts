import type scene from './Level-30170.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Whoever shouts has borrowed something. */
export default class Level30170 extends ReplyDuelLevel<typeof scene> {}
