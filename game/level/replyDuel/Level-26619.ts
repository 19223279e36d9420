import type scene from './Level-26619.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Of each suitor one thing can be seen that speaks against him. */
export default class Level26619 extends ReplyDuelLevel<typeof scene> {}
