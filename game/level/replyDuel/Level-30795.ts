import type scene from './Level-30795.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Each boast has to be topped, and to make hungry. */
export default class Level30795 extends ReplyDuelLevel<typeof scene> {}
