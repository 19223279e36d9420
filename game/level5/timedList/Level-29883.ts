import type scene from './Level-29883.scene.ts';
import { PlacingLevelBase } from './PlacingLevelBase.ts';

export default class Level29883 extends PlacingLevelBase<typeof scene> {
  override isRandomList = true;
  /** The two that belong together lie side by side. */
  override noRandomFilterList = [0, 1];
}
