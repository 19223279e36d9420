import type scene from './Level-28148.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Everybody in the queue has a reason to be elsewhere. */
export default class Level28148 extends ReplyDuelLevel<typeof scene> {}
