/*
 * Runs the holiday homework scene with the swipe reach of 50 that its set also gives.
 */
import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-29967.scene.ts';

export default class Level29967 extends DoorCheckLevelBase<typeof scene> {
  override readonly swipeReach = 50;
}
