import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-29358.scene.ts';

export default class Level29358 extends DoorCheckLevelBase<typeof scene> {
  override readonly swipeReach = 90;
}
