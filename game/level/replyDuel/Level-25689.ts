import type scene from './Level-25689.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** He has to top everything she has done for love. */
export default class Level25689 extends ReplyDuelLevel<typeof scene> {}
