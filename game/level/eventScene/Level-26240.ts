import type scene from './Level-26240.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

/** Two ways lead to the same lawyer: to move in with grandmother, and to give her money back. */
export default class Level26240 extends RegisterEventLevelBase<typeof scene> {
  protected urged = 0;

  protected override readonly boxes = {
    btn_he_panfang: { tap: 30, does: () => this.#moveIn() },
  } as const;
  protected override readonly deeds = { 31: () => this.#urge(), 32: () => this.#urge(), 33: () => this.#urge() };

  async #moveIn() {
    this.tellMistake('您的操作已失误，正确操作为【拖动房子给奶奶】');
    await this.changeScene(() => {
      this.hide('scene3');
      this.show('scene7');
    });
    await this.tell('2101');
  }

  /** Whatever the money buys, she asks for one more. */
  async #urge() {
    this.urged++;
    this.playAnimation('s7_popozuo', 'cui');
    await this.tell(this.urged === 1 ? 'cui' : `cui_${this.urged}`);
    if (this.urged === 3) return this.spoil('您的操作已失误，正确操作为【拖动房子给奶奶】');
    this.show(this.urged === 1 ? 'hai1' : 'hai2');
    if (this.urged === 2) this.playAnimation('s7_mama', 'yun');
    await this.tell('2102');
  }

  /** In the dark an ambulance is heard. Then somebody looks down from the wall. */
  protected override async loseAnim() {
    this.playSound('jiuhuche');
    await this.changeScene(() => {
      this.hide('scene4', 'scene7');
      this.show('scene8');
    }, 1.5);
    await this.tell('2001', '2501');
    this.playAnimation('popo8', 'cui');
    await this.tell('2502');
  }
}
