/*
 * Runs level 30024 on the shared door-check base, changing only its double-tap time, to a quarter
 * of a second.
 */
import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-30024.scene.ts';

export default class Level30024 extends DoorCheckLevelBase<typeof scene> {
  override readonly doubleTapSeconds = 0.25;
}
