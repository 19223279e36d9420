import type scene from './Level-30641.scene.ts';
import { UpgradeLevelBase } from './UpgradeLevelBase.ts';

/** Whatever a tape measure is pulled over grows as long as he is old. */
export default class Level30641 extends UpgradeLevelBase<typeof scene> {
  protected readonly tool = 'juanchi';
  protected readonly last = 'miantiao';
  protected readonly better = 'changmian';
  protected override readonly boxes = {
    juanchi: this.uses(['naicha', 'luyou', 'anmo', 'erji', 'majiang', 'miantiao']),
  };

  protected override resume(): void {
    this.takeBack();
    super.resume();
  }
}
