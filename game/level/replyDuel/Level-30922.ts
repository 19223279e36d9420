import type scene from './Level-30922.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Whoever is believed goes in, and is told of in the end. */
export default class Level30922 extends ReplyDuelLevel<typeof scene> {}
