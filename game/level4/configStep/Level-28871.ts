/*
 * Shared door-check behaviour, typed for this scene, with its own double-tap time.
 */
import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-28871.scene.ts';

export default class Level28871 extends DoorCheckLevelBase<typeof scene> {
  /**
   * Same value as `set.doubleTapSeconds` in the scene; change both together.
   */
  override readonly doubleTapSeconds = 0.25;
}
