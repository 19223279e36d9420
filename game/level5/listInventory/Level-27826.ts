import type scene from './Level-27826.scene.ts';
import { ToolJobLevelBase } from './ToolJobLevelBase.ts';

const [ALCOHOL, COTTON] = [1, 2];

export default class Level27826 extends ToolJobLevelBase<typeof scene> {
  /** Rubbed dry, the phone sticks as before, and she sees it long before it is switched on. */
  protected override async sayStep(id: number): Promise<void> {
    if (id !== COTTON || this.completed.has(ALCOHOL)) return super.sayStep(id);
    this.show('before_2');
    this.hide('after_2');
    await this.speak('dry');
  }
}
