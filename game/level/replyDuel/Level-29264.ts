/*
 * Plays its own scene by the rules of ReplyDuelLevel, adding nothing.
 */
import type scene from './Level-29264.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

export default class Level29264 extends ReplyDuelLevel<typeof scene> {}
