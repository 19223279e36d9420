import type scene from './Level-30794.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Whatever hers can do, the other one's can do more. */
export default class Level30794 extends ReplyDuelLevel<typeof scene> {}
