import type scene from './Level-30280.scene.ts';
import { PlacingLevelBase } from './PlacingLevelBase.ts';

export default class Level30280 extends PlacingLevelBase<typeof scene> {
  override isRandomList = true;
}
