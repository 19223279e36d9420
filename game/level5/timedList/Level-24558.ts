/*
 * Ties the airport scanner scene to the placing game, with isRandomList on.
 */
import type scene from './Level-24558.scene.ts';
import { PlacingLevelBase } from './PlacingLevelBase.ts';

export default class Level24558 extends PlacingLevelBase<typeof scene> {
  override isRandomList = true;
}
