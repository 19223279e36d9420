/*
 * Ties the shared door-check level to this scene, with its own double-tap time.
 */
import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-29365.scene.ts';

export default class Level29365 extends DoorCheckLevelBase<typeof scene> {
  /**
   * Matches doubleTapSeconds under set in the scene; change both together.
   */
  override readonly doubleTapSeconds = 0.8;
}
