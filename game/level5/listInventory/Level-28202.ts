import type scene from './Level-28202.scene.ts';
import { ToolJobLevelBase } from './ToolJobLevelBase.ts';

/** The hearts count what goes wrong, and this the dishes. */
export default class Level28202 extends ToolJobLevelBase<typeof scene> {
  protected override showProgress(): void {
    super.showProgress();
    this.setText('served', `${this.completed.size}/${this.stepCount}`);
  }
}
