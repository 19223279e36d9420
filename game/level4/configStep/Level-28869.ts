import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-28869.scene.ts';

/** Her phone rings with every order until she holds it down. */
export default class Level28869 extends DoorCheckLevelBase<typeof scene> {
  protected override readonly goals = { 10: { takes: [] } } as const;
  protected override readonly boxes = { shouji: { id: 10, hold: 1 } } as const;
}
