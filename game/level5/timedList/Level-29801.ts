import type scene from './Level-29801.scene.ts';
import { PlacingLevelBase } from './PlacingLevelBase.ts';

export default class Level29801 extends PlacingLevelBase<typeof scene> {
  override isRandomList = true;
}
