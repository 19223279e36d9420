import type scene from './Level-30445.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Two against one, and each of them can be caught out. */
export default class Level30445 extends ReplyDuelLevel<typeof scene> {}
