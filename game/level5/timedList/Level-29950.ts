import type scene from './Level-29950.scene.ts';
import { PlacingLevelBase } from './PlacingLevelBase.ts';

export default class Level29950 extends PlacingLevelBase<typeof scene> {
  override isRandomList = true;
}
