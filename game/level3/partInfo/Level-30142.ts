import { followLine } from '../../stagecraft/cues.ts';
import type scene from './Level-30142.scene.ts';
import { TrayLevelBase } from './TrayLevelBase.ts';

/** The stone is pushed twice, and a whole court stands behind it. */
export default class Level30142 extends TrayLevelBase<typeof scene> {
  protected readonly partInfo = 8;
  protected override readonly boxes = { men: { doubleTap: 'men', stays: true, does: () => this.#push() } } as const;

  async #push() {
    await this.glide('men', { x: 760 }, 0.7);
    this.hide('men');
    this.show('mushi', ...this.partsOf('areaRoot'));
    followLine(this.dict, 'men');
    await this.tell('men', 'men2');
  }
}
