import type scene from './Level-29530.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** What pleases a boaster, and the one thing that does not. */
export default class Level29530 extends ReplyDuelLevel<typeof scene> {}
