import type scene from './Level-31141.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Everybody has a reason to be let in, and something that proves him wrong. */
export default class Level31141 extends ReplyDuelLevel<typeof scene> {}
