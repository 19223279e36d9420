import type scene from './Level-26611.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

export default class Level26611 extends MakeOverLevelBase<typeof scene> {
  protected override readonly boxes = { fala: { onto: 'nan', id: 11, does: () => this.#comb() } } as const;

  /** Pomade only tames hair that stands on end. */
  #comb(): void {
    const cat = this.figure('nan');
    if (cat.slotAlpha('jingdian') === 0) return;
    cat.setSlot('jingdian', 0);
    cat.setSlot('toufa4', 1);
  }
}
