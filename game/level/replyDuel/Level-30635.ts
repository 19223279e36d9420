import type { Node } from '../../../engine/node.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import { tween } from '../../../engine/tween.ts';
import type scene from './Level-30635.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Up the road, behind the robber. */
const AWAY = { x: 10, y: -60, scaleX: -0.3, scaleY: 0.3, opacity: 0 };
/** Where they are when they come back: x, y and size. */
const BACK = [
  [85, -340, 0.9],
  [-40, -285, 0.72],
  [330, -300, 0.95],
  [130, -260, 0.74],
  [230, -280, 0.76],
  [215, -450, 0.95],
  [315, -460, 0.95],
] as const;

/** A robber lets those pass who answer in rhyme. */
export default class Level30635 extends ReplyDuelLevel<typeof scene> {
  protected override readonly acts = { idle: 'daiji', talk: 'shuohua', hit: 'haipa' };

  protected override async visitorLeaves(visitor: Node): Promise<void> {
    visitor.get(Skeleton)!.play('zou');
    await tween(visitor).to(0.7, AWAY, 'quadIn').set({ active: false }).start().done();
  }

  protected override chooseRight(): Promise<void> {
    return this.act('fangxing', this.figure('boy'));
  }
  protected override async chooseWrong(): Promise<void> {
    this.playAnimation('boy', 'gongji');
    this.visitor?.get(Skeleton)?.play('haipa'); // until a revive
    await this.wait(1);
    this.playAnimation('boy', 'daiji');
  }

  /** They are all back, and there are more of them than of him. */
  protected override async winAnim(): Promise<void> {
    await this.visitorLeaves(this.visitor!);
    await this.wait(0.5);
    const all = this.at('visitors').children;
    for (const [i, visitor] of all.entries()) {
      const [x, y, scale] = BACK[i]!;
      Object.assign(visitor, { active: true, scale: AWAY.scaleY, zIndex: -y }); // they look the other way now
      visitor.get(Skeleton)!.play('shengqi');
      tween(visitor).to(0.6, { x, y, scale, opacity: 255 }, 'quadOut').start();
    }
    await this.wait(0.6);
    this.playAnimation('boy', 'wan');
    await this.speak('win', 'win2', 'win3');
    this.playAnimation('boy', 'wan');
    this.suc();
  }
}
