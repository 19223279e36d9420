import type scene from './Level-31005.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** With each good word the price falls. */
export default class Level31005 extends ReplyDuelLevel<typeof scene> {}
