import type scene from './Level-26670.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** He must not say it yet, and she must not go. */
export default class Level26670 extends ReplyDuelLevel<typeof scene> {}
