import type scene from './Level-25371.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Whoever comes to sell goes away with something that he has bought. */
export default class Level25371 extends ReplyDuelLevel<typeof scene> {}
