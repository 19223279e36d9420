import type scene from './Level-26535.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** They come for everybody, but nobody takes a colleague. */
export default class Level26535 extends ReplyDuelLevel<typeof scene> {}
