import type scene from './Level-31308.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Everybody in the queue needs a good reason, and the last one has a ball. */
export default class Level31308 extends ReplyDuelLevel<typeof scene> {}
