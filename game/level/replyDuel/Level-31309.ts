import type scene from './Level-31309.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Whatever he wants, the window stays shut. */
export default class Level31309 extends ReplyDuelLevel<typeof scene> {}
