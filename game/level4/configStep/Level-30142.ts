import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-30142.scene.ts';

/** The stone needs two quick pushes. */
export default class Level30142 extends DoorCheckLevelBase<typeof scene> {
  override readonly doubleTapSeconds = 0.25;
}
