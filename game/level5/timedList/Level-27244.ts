import type scene from './Level-27244.scene.ts';
import { PlacingLevelBase } from './PlacingLevelBase.ts';

export default class Level27244 extends PlacingLevelBase<typeof scene> {
  override isRandomList = true;
  protected override readonly dealsAll = true;
}
