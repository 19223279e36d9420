import type scene from './Level-29748.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Whoever asks is asked something that she would rather not hear. */
export default class Level29748 extends ReplyDuelLevel<typeof scene> {}
