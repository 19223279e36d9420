import type scene from './Level-31510.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** What she says has to please both halves. */
export default class Level31510 extends ReplyDuelLevel<typeof scene> {}
