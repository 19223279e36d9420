import type scene from './Level-24140.scene.ts';
import { PlacingLevelBase } from './PlacingLevelBase.ts';

export default class Level24140 extends PlacingLevelBase<typeof scene> {
  override isRandomList = true;
}
