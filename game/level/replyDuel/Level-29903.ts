import type scene from './Level-29903.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Nobody lets him pass, but everybody has something better to do. */
export default class Level29903 extends ReplyDuelLevel<typeof scene> {}
