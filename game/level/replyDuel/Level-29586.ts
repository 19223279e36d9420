import type scene from './Level-29586.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** He takes everything that his boss says at its word. */
export default class Level29586 extends ReplyDuelLevel<typeof scene> {}
