import type scene from './Level-26619.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** The matchmaker bears it eight times. */
export default class Level26619 extends ReplyDuelLevel<typeof scene> {}
