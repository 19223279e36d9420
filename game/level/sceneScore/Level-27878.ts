import type scene from './Level-27878.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

/** Six places on the way down from the mountain, each with something in it. */
export default class Level27878 extends MakeOverLevelBase<typeof scene> {
  protected override async nextStep() {
    const next = `s${this.curStep + 1}`;
    if (this.curStep > 0 && this.dict.has(next)) {
      await this.changeScene(() => {
        this.setShown(`s${this.curStep}`, false);
        this.setShown(next, true);
      });
    }
    super.nextStep();
  }
}
