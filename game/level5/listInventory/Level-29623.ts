/*
 * Shows the dripping under the icicles while the gauge reads zero or more, checking again at each
 * step.
 */
import type scene from './Level-29623.scene.ts';
import { StepGateListLevelBase } from './StepGateListLevelBase.ts';

/** The icicles follow the thermometer. */
export default class Level29623 extends StepGateListLevelBase<typeof scene> {
  protected override takeStep(id: number): Promise<void> {
    const done = super.takeStep(id);
    // Seven steps of 5 lift -35 to 0. This doesn't wait for the step's promise.
    this.setShown('thaw', this.degrees >= 0);
    return done;
  }
}
