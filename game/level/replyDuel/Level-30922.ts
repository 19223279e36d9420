import type scene from './Level-30922.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Whoever doesn't live here gives himself away. */
export default class Level30922 extends ReplyDuelLevel<typeof scene> {}
