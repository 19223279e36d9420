import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-28662.scene.ts';

/** Her sunglasses are in the chest, and her cape comes off by itself once it is pulled. */
export default class Level28662 extends DoorCheckLevelBase<typeof scene> {
  protected override readonly goals = {
    7: { shows: ['area_8'] },
    8: { takes: ['mojing'] },
    9: { takes: [] },
  } as const;

  protected override readonly boxes = {
    baoxiang: { tap: 30, does: () => this.show('baoxiang2', 'mojing') },
    doupeng: { id: 9, swipe: 'down' },
  } as const;
}
