import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import type { NodeName } from '../../common/scene.ts';
import type { Handling } from '../../stagecraft/uses.ts';
import type scene from './Level-28810.scene.ts';
import { PartInfoLevelBase } from './PartInfoLevelBase.ts';

/** Impossible things are touched, and then the right ones put in their places. In the end all of it comes back. */
export default class Level28810 extends PartInfoLevelBase<typeof scene> {
  protected override boxOf(node: Node): Handling<NodeName<typeof scene>> {
    const fault = /^cuo(\d+)$/.exec(node.name)?.[1];
    return fault ? { id: Number(fault), tap: 30 } : super.boxOf(node);
  }

  /** The right thing shines through in its place until it is put there. */
  override func_getTips(): string {
    const text = super.func_getTips();
    const next = this.partIds.find(id => !this.completed.has(id));
    const right = next === undefined ? undefined : this.named(`after_${next}`);
    if (!right || right.active) return text;
    Object.assign(right, { active: true, opacity: 0 });
    tween(right).to(1, { opacity: 255 }).to(1, { opacity: 0 }).forever().start();
    return text;
  }
  protected override takeStep(id: number): void {
    const right = this.named(`after_${id}`);
    right.stopTweens();
    right.opacity = 255;
    super.takeStep(id);
  }

  protected override async winAnim(): Promise<void> {
    this.setShown('lblTime', false);
    await this.tell('win', 'win2');
    for (const id of this.partIds) {
      this.setShown(`after_${id}`, false);
      this.setShown(`cuo${id}`, true);
    }
    await this.tell('win3');
    this.suc();
  }
}
