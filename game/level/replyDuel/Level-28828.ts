import type scene from './Level-28828.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Whatever the other one says can be seen to be wrong. */
export default class Level28828 extends ReplyDuelLevel<typeof scene> {}
