import type scene from './Level-28202.scene.ts';
import { StepGateListLevelBase } from './StepGateListLevelBase.ts';

/** The hearts count what goes wrong, and this the dishes. */
export default class Level28202 extends StepGateListLevelBase<typeof scene> {
  protected override showProgress(): void {
    super.showProgress();
    this.setText('served', `${this.completed.size}/${this.stepCount}`);
  }
}
