import type scene from './Level-27244.scene.ts';
import { PlacingLevelBase } from './PlacingLevelBase.ts';

/** A tap on a shadow plays again what it says. */
export default class Level27244 extends PlacingLevelBase<typeof scene> {
  protected override initUI(): void {
    super.initUI();
    for (const id of Object.keys(this.table.voiced as object)) this.addBox(this.named(`place${id}`));
  }
}
