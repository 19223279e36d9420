/*
 * Runs the noodle level on the shared base, with its own swipe reach.
 */
import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-30218.scene.ts';

export default class Level30218 extends DoorCheckLevelBase<typeof scene> {
  /**
   * The same 50 as `swipeReach` under `set` in the scene, so change both together.
   */
  override readonly swipeReach = 50;
}
