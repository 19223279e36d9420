import type scene from './Level-26874.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** As long as the clock hangs there, he is late. */
export default class Level26874 extends ReplyDuelLevel<typeof scene> {}
