import type scene from './Level-30922.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

export default class Level30922 extends ReplyDuelLevel<typeof scene> {
  /** The last visitor goes in, too, if he was believed. */
  protected override async loseAnim(): Promise<void> {
    if (!this.isRight && this.visitor) await this.visitorLeaves(this.visitor);
    await super.loseAnim();
  }
}
