import type scene from './Level-29595.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** The simplest remedy is the right one. */
export default class Level29595 extends ReplyDuelLevel<typeof scene> {}
