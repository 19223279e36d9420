import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-29218.scene.ts';

/** On a Sunday she wears, combs and eats what she likes. */
export default class Level29218 extends DoorCheckLevelBase<typeof scene> {
  protected override readonly goals = {
    6: { does: () => this.change('mainSk', { hides: ['clothes'] }) },
    7: { takes: [], does: () => this.change('mainSk', { hides: ['hair'] }) },
    8: { takes: ['baomihua'] },
  } as const;

  protected override readonly boxes = {
    toufa: { id: 7, swipe: 'left' },
    yigui: { tap: 30, stays: true, when: () => !this.at('yigui2').active, does: () => this.show('yigui2', 'baomihua') },
  } as const;
}
