import type { Node } from '../../../engine/node.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import { tween } from '../../../engine/tween.ts';
import type { Scene } from '../../common/scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

const FRONT = { x: 190, y: -465 };
const GROWS = 1.85;

/** A "crowd" bars the way. Its members "v1", "v2" … step forward one by one, and whoever has been told the right thing goes. */
export abstract class BarredWayLevel<S extends Scene = Scene> extends ReplyDuelLevel<S> {
  protected override readonly acts = { idle: 'animation', talk: 'talk', hit: 'struck' };

  protected override visitorFor(step: number): Node | undefined {
    return this.named(`v${step}`);
  }

  protected override async visitorComes(visitor: Node): Promise<void> {
    visitor.setParent(this.named('visitors'));
    await tween(visitor)
      .to(0.5, { ...FRONT, scale: visitor.scaleY * GROWS }, 'sineInOut')
      .start()
      .done();
  }

  protected override async chooseRight(): Promise<void> {
    await this.wait(0.2);
  }
  protected override async chooseWrong(): Promise<void> {
    await this.wait(0.2);
  }

  protected override async winAnim(): Promise<void> {
    if (this.visitor) await this.visitorLeaves(this.visitor);
    await this.tell('10003', '10003_2', '10003_3');
    this.suc();
  }

  /** All who are left help themselves. */
  protected override async loseAnim(): Promise<void> {
    for (const group of ['crowd', 'visitors'])
      for (const one of this.named(group).children) one.get(Skeleton)?.play('chi');
    await super.loseAnim();
  }
}
