import type scene from './Level-29284.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** The last word is made of three. */
export default class Level29284 extends ReplyDuelLevel<typeof scene> {}
