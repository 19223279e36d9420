import type { Node } from '../../../engine/node.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import type scene from './Level-30922.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

export default class Level30922 extends ReplyDuelLevel<typeof scene> {
  /** Whoever was sent away is still wet. */
  protected override async visitorLeaves(visitor: Node): Promise<void> {
    const leaving = super.visitorLeaves(visitor);
    if (this.isRight) visitor.get(Skeleton)!.play('flees');
    await leaving;
  }

  /** The last visitor goes in, too, if he was believed. */
  protected override async loseAnim(): Promise<void> {
    if (!this.isRight && this.visitor) await this.visitorLeaves(this.visitor);
    await super.loseAnim();
  }
}
