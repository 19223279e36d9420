import type scene from './Level-25117.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Four people, and each says that it was somebody else. */
export default class Level25117 extends ReplyDuelLevel<typeof scene> {}
