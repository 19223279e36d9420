import type scene from './Level-25488.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** She asks him back whatever he says. */
export default class Level25488 extends ReplyDuelLevel<typeof scene> {}
