import type scene from './Level-28148.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Whoever stands before him gives away what would make him run. */
export default class Level28148 extends ReplyDuelLevel<typeof scene> {}
