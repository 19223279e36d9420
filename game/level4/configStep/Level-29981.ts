/*
 * Runs the bowl scene with the same double tap time and swipe reach as its set.
 */
import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-29981.scene.ts';

export default class Level29981 extends DoorCheckLevelBase<typeof scene> {
  override readonly doubleTapSeconds = 0.25;
  override readonly swipeReach = 30;
}
