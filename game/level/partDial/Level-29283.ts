import type scene from './Level-29283.scene.ts';
import { PartDialLevelBase } from './PartDialLevelBase.ts';

const SUSPECTS = [1, 2, 3, 4, 5] as const;

/** Five nights, five faces, and one pair of pyjamas. */
export default class Level29283 extends PartDialLevelBase<typeof scene> {
  protected readonly model = 'ren';

  protected override async look(): Promise<void> {
    this.playAnimation(`visitor${this.visitor as 1}`, 'looks');
    await this.wait(1);
  }

  protected override nextVisitor(): void {
    super.nextVisitor();
    for (const suspect of SUSPECTS) this.updataSlot('ren', `tou${suspect}`, suspect === this.visitor ? 1 : 0);
  }
}
