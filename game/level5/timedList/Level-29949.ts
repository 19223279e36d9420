import type scene from './Level-29949.scene.ts';
import { PlacingLevelBase } from './PlacingLevelBase.ts';

export default class Level29949 extends PlacingLevelBase<typeof scene> {
  override isRandomList = true;
}
