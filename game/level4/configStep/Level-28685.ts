import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-28685.scene.ts';

/** She gets younger sip by sip. */
export default class Level28685 extends DoorCheckLevelBase<typeof scene> {
  protected override readonly goals = {
    5: { takes: [] },
    6: { shows: ['area_7'] },
    7: { hides: ['new_6'], shows: ['area_8'] },
    8: { hides: ['new_7'], shows: ['area_9'] },
    9: { hides: ['new_8'] },
  } as const;

  protected override readonly boxes = { laozhong: { id: 5, swipe: 'left' } } as const;
}
