import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-29162.scene.ts';

/** Whatever is under a cloth is something else. Sweets would be heard through the door. */
export default class Level29162 extends DoorCheckLevelBase<typeof scene> {
  protected override readonly goals = {
    7: { hides: ['tang'], does: () => this.change('haizi', { shows: ['bu', 'hua'] }) },
  } as const;

  protected override readonly boxes = {
    guizi: { tap: 30, stays: true, when: () => !this.at('guizi2').active, does: () => this.#open() },
    tang: { onto: 'haizi', beyond: 40, stays: true, does: () => void this.#crunch() },
  } as const;

  #open() {
    this.show('guizi2', 'kaihou', 'area_6');
  }

  async #crunch() {
    this.putBack('tang');
    this.saveDeed();
    this.hide('tang');
    await this.mistake('您已游戏失败，不能拖动糖葫芦给孩子');
  }

  /** Who hears him through the door needs no other proof. */
  protected override loseAnim() {
    return this.isFinish(this.finalArea!) ? super.loseAnim() : this.speak('caught');
  }
}
