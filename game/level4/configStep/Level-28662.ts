import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-28662.scene.ts';

/** Her sunglasses are in the chest, and her cape comes off by itself once it is pulled. */
export default class Level28662 extends DoorCheckLevelBase<typeof scene> {
  protected override readonly goals = {
    7: { shows: ['area_8'], does: () => this.change('mainSk', { hides: ['han'] }) },
    8: { takes: ['mojing'], does: () => this.change('mainSk', { shows: ['mojing'] }) },
    9: { takes: [], does: () => this.change('mainSk', { hides: ['doupeng'] }) },
  } as const;

  protected override readonly boxes = {
    baoxiang: { tap: 30, does: () => this.show('baoxiang2', 'mojing') },
    doupeng: { id: 9, swipe: 'down' },
  } as const;
}
