import type scene from './Level-31141.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Nobody has to let her pass, if he wants to leave anyway. */
export default class Level31141 extends ReplyDuelLevel<typeof scene> {}
