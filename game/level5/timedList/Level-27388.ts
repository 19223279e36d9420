import type scene from './Level-27388.scene.ts';
import { PlacingLevelBase } from './PlacingLevelBase.ts';

export default class Level27388 extends PlacingLevelBase<typeof scene> {
  override isRandomList = true;
  protected override readonly dealsAll = true;
}
