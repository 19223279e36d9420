import type scene from './Level-30794.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Whatever her child can do, the other one does it for everybody. */
export default class Level30794 extends ReplyDuelLevel<typeof scene> {}
