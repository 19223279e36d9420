import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-29358.scene.ts';

/** Cream on his face and on his hands, and the sunglasses. */
const HIS_OWN = [9, 10, 11];

/** Whatever isn't protected when the sun comes in is gone. */
export default class Level29358 extends DoorCheckLevelBase<typeof scene> {
  protected override async loseAnim(): Promise<void> {
    await this.arrive();
    for (const id of this.missing) this.setShown(`thing_${id}`, false);
    if (this.missing.some(id => HIS_OWN.includes(id))) {
      this.hide('nan');
      this.show('bianfu');
    }
    await this.playOut('lose');
  }
}
