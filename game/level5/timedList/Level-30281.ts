/*
 * Switches on the base class's isRandomList flag; the scene import lends only its type.
 */
import type scene from './Level-30281.scene.ts';
import { PlacingLevelBase } from './PlacingLevelBase.ts';

export default class Level30281 extends PlacingLevelBase<typeof scene> {
  override isRandomList = true;
}
