import type scene from './Level-30182.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** What he says is what he plays. */
export default class Level30182 extends ReplyDuelLevel<typeof scene> {}
