import type scene from './Level-25368.scene.ts';
import { PlacingLevelBase } from './PlacingLevelBase.ts';

export default class Level25368 extends PlacingLevelBase<typeof scene> {
  override isRandomList = true;
}
