import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-29342.scene.ts';

/** The socks are washed before they are hung up. */
export default class Level29342 extends DoorCheckLevelBase<typeof scene> {
  protected override readonly goals = { 9: { shows: ['area_10'] } } as const;
}
