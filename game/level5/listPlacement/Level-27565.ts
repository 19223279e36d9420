import { StepGateListLevelBase } from '../listInventory/StepGateListLevelBase.ts';
import type scene from './Level-27565.scene.ts';

/** For everybody something that is in no chemist's shop. */
export default class Level27565 extends StepGateListLevelBase<typeof scene> {
  /** The patient in front says what he suffers from until he is helped. */
  protected override get question(): string {
    return this.chapter === 1 ? 'start2' : `scene${this.chapter}`;
  }
}
