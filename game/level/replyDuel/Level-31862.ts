import type scene from './Level-31862.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Behind each complaint there is something else that is wanted. */
export default class Level31862 extends ReplyDuelLevel<typeof scene> {}
