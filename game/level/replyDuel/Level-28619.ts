import type scene from './Level-28619.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Each answer is about what everybody in the house knows. */
export default class Level28619 extends ReplyDuelLevel<typeof scene> {}
