import type scene from './Level-25821.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** He wants to be liked, and he has not looked at his shoes. */
export default class Level25821 extends ReplyDuelLevel<typeof scene> {}
