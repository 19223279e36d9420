import type scene from './Level-31311.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Each candidate has one question. What was answered wrongly counts in the end. */
export default class Level31311 extends ReplyDuelLevel<typeof scene> {
  protected override readonly acts = { idle: 'animation', talk: 'talk', hit: 'animation2', triumphs: 'animation4' };
}
