import type scene from './Level-30182.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** What he says on the way is played, and what fails costs time. */
export default class Level30182 extends ReplyDuelLevel<typeof scene> {}
