import type scene from './Level-25488.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Whatever he tells his daughter, his wife hears it. */
export default class Level25488 extends ReplyDuelLevel<typeof scene> {}
