import type scene from './Level-31862.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Behind each bad temper there is somebody who likes to be seen. */
export default class Level31862 extends ReplyDuelLevel<typeof scene> {}
