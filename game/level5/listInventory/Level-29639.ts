import type scene from './Level-29639.scene.ts';
import { StepGateListLevelBase } from './StepGateListLevelBase.ts';

const [COFFEE, HOT] = [11, 20];

export default class Level29639 extends StepGateListLevelBase<typeof scene> {
  /** She tastes it when the cocoa is cold, long before the thermometer tells. */
  protected override async sayStep(id: number): Promise<void> {
    if (id === COFFEE && !this.completed.has(HOT)) await this.speak('cold');
    else await super.sayStep(id);
  }
}
