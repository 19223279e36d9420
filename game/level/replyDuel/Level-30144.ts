import type scene from './Level-30144.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** A soul stays where the salary is. */
export default class Level30144 extends ReplyDuelLevel<typeof scene> {}
