import type scene from './Level-25962.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Bad jokes are punished at once. */
export default class Level25962 extends ReplyDuelLevel<typeof scene> {}
