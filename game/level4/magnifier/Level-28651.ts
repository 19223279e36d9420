import type scene from './Level-28651.scene.ts';
import { PairInspectionLevelBase } from './PairInspectionLevelBase.ts';

export default class Level28651 extends PairInspectionLevelBase<typeof scene> {
  protected override readonly glassStays = true;
}
