import type scene from './Level-30917.scene.ts';
import { UpgradeLevelBase } from './UpgradeLevelBase.ts';

const LAST = 6;

/** The cauldron may be given to the first card at any time, and counts in the end. */
export default class Level30917 extends UpgradeLevelBase<typeof scene> {
  protected readonly tool = 'ding';
  protected readonly last = 'lianou';
  protected readonly better = 'dinglian';
  protected override readonly boxes = { ding: this.uses(['hehua', 'zhen', 'lunzi', 'xiangyun', 'toufa', 'lianou']) };

  /** Whoever fails with the last card has used it up. */
  protected override resume(): void {
    if (this.curStep === LAST) this.takeBack();
    super.resume();
  }
}
