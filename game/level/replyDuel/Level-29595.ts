import type scene from './Level-29595.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Whoever he says he is would know something that he does not. */
export default class Level29595 extends ReplyDuelLevel<typeof scene> {}
