import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-29280.scene.ts';

/** A cup needs a table. */
export default class Level29280 extends DoorCheckLevelBase<typeof scene> {
  protected override readonly goals = { 4: { shows: ['area_5'] } } as const;
}
