import type scene from './Level-25823.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Nobody wins this quarrel, so somebody else gets the middle. */
export default class Level25823 extends ReplyDuelLevel<typeof scene> {}
