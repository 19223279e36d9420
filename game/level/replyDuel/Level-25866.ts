import type scene from './Level-25866.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** He has time as long as he is asked things, and somebody stands behind the curtain all the while. */
export default class Level25866 extends ReplyDuelLevel<typeof scene> {}
