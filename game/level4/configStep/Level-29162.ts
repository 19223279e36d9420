import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-29162.scene.ts';

/** Whatever is under a cloth is something else. Sweets would be heard through the door. */
export default class Level29162 extends DoorCheckLevelBase<typeof scene> {
  protected override readonly deeds = {
    7: () => {
      this.hide('tang');
      this.change('haizi', { shows: ['bu', 'hua'] });
    },
  } as const;

  protected override readonly boxes = {
    tang: { onto: 'haizi', beyond: 40, stays: true, does: () => void this.#crunch() },
  } as const;

  async #crunch() {
    this.putBack('tang');
    this.saveDeed();
    this.hide('tang');
    await this.mistake('您已游戏失败，不能拖动糖葫芦给孩子');
  }

  /** Who hears him through the door needs no other proof. */
  protected override loseAnim() {
    return this.completed.has(this.finalStep!) ? super.loseAnim() : this.speak('caught');
  }
}
