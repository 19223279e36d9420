import type scene from './Level-28759.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Nobody is told to go. Each is glad to. */
export default class Level28759 extends ReplyDuelLevel<typeof scene> {}
