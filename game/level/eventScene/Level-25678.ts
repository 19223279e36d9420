import type scene from './Level-25678.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

export default class Level25678 extends RegisterEventLevelBase<typeof scene> {
  protected override readonly captions = { 3: '十年后' };
  protected override readonly deeds = {
    1: () => this.hide('shenxiang'),
    15: () => this.#study(16),
    16: () => this.#study(15),
  };

  /** The statue stands in her new home, not in the street. */
  protected override changeScene(change: () => void, hold?: number, caption?: string): Promise<void> {
    const withStatue = () => {
      change();
      if (this.chapter === 2) this.show('shenxiang');
    };
    return super.changeScene(withStatue, hold, caption);
  }

  /** Nobody wishes for anything of her new home while they still stand in the street. */
  protected override wishNow(): readonly string[] {
    return this.chapter === 1 ? [] : super.wishNow();
  }

  /** Both have time: they sit down together. */
  #study(other: number): void {
    if (!this.completed.has(other)) return;
    this.hide('mama', 'nver');
    this.show('mama_box');
  }
}
