import type scene from './Level-29484.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** She wears whatever she is told, and he sees it in the end. */
export default class Level29484 extends ReplyDuelLevel<typeof scene> {}
