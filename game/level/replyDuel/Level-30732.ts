import type scene from './Level-30732.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Whoever is scolded says little, and the right thing. */
export default class Level30732 extends ReplyDuelLevel<typeof scene> {}
