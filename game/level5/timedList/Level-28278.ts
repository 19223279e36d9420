import type scene from './Level-28278.scene.ts';
import { PlacingLevelBase } from './PlacingLevelBase.ts';

export default class Level28278 extends PlacingLevelBase<typeof scene> {
  override isRandomList = true;
}
