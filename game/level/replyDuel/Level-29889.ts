import type scene from './Level-29889.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Whoever asks has something that he would rather not be asked about. */
export default class Level29889 extends ReplyDuelLevel<typeof scene> {}
