import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-28685.scene.ts';

/** She gets younger sip by sip. */
export default class Level28685 extends DoorCheckLevelBase<typeof scene> {
  protected override readonly deeds = {
    7: () => this.hide('new_6'),
    8: () => this.hide('new_7'),
    9: () => this.hide('new_8'),
  } as const;
}
