/*
 * Ties its scene's type to the shared placing level and turns `isRandomList` on.
 */
import type scene from './Level-30486.scene.ts';
import { PlacingLevelBase } from './PlacingLevelBase.ts';

export default class Level30486 extends PlacingLevelBase<typeof scene> {
  override isRandomList = true;
}
