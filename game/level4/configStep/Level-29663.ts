import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-29663.scene.ts';

/** A pocket needs a suit. */
export default class Level29663 extends DoorCheckLevelBase<typeof scene> {
  protected override readonly goals = { 1: { shows: ['area_3'] } } as const;
}
