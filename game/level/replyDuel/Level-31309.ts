import type scene from './Level-31309.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Whatever they want to borrow sounds like a recipe. */
export default class Level31309 extends ReplyDuelLevel<typeof scene> {}
