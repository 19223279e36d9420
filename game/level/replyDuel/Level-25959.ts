import type scene from './Level-25959.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** The truth is always the most embarrassing of the three. */
export default class Level25959 extends ReplyDuelLevel<typeof scene> {}
