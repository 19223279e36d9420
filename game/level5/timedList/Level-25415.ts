/*
 * Plays the sock scene by the rules of PlacingLevelBase, with isRandomList on.
 */
import type scene from './Level-25415.scene.ts';
import { PlacingLevelBase } from './PlacingLevelBase.ts';

export default class Level25415 extends PlacingLevelBase<typeof scene> {
  override isRandomList = true;
}
