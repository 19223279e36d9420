import type scene from './Level-26733.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Both ask, and one answer has to please both. */
export default class Level26733 extends ReplyDuelLevel<typeof scene> {}
