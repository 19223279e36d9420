import type { SlotsOf } from '../../common/scene.ts';
import type scene from './Level-24832.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

type Slot = SlotsOf<typeof scene, 'erzi'>;

/** Nine things to put right in any order, but only inside the frame. */
export default class Level24832 extends RegisterEventLevelBase<typeof scene> {
  protected override readonly boxes = {
    chenshan: { id: 1, onto: 'er', does: () => this.#wears('chenshan') },
    yanjing: { id: 2, onto: 'er', does: () => this.#wears('yanjing', 'xiaba') },
    shuzi: { id: 3, onto: 'er', does: () => this.#wears('toufa', 'hair') },
    pisa: { id: 4, swipe: 'left', past: 10, stays: true, does: () => this.glide('pisa', { x: -480 }, 0.3) },
    penzai: { id: 5, onto: 'before_5' },
    before_6: { id: 6, tap: 30 },
    rili: { id: 7, onto: 'before_7' },
    before_8: { id: 8, swipe: 'up', past: 10 },
    before_9: { id: 9, swipe: 'left', past: 10 },
    er: { id: 10, swipe: 'up', past: 30, stays: true, does: () => this.glide('erzi', { y: -190 }) },
  } as const;

  #wears(slot: Slot, instead?: Slot) {
    this.change('erzi', { shows: [slot], hides: instead ? [instead] : [] });
  }
}
