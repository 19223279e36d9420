/*
 * Gives the shared door check this scene's types and its swipe reach.
 */
import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-29624.scene.ts';

export default class Level29624 extends DoorCheckLevelBase<typeof scene> {
  override readonly swipeReach = 90;
}
