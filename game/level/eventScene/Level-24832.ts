import type { Point } from '../../../engine/geometry.ts';
import type { SlotsOf } from '../../common/scene.ts';
import type { Way } from '../../stagecraft/gestures.ts';
import type scene from './Level-24832.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

type Slot = SlotsOf<typeof scene, 'erzi'>;

/** Nine things to put right in any order, but only inside the frame. */
export default class Level24832 extends RegisterEventLevelBase<typeof scene> {
  protected override readonly boxes = {
    chenshan: this.#put(1, 'chenshan'),
    yanjing: this.#put(2, 'yanjing', 'xiaba'),
    shuzi: this.#put(3, 'toufa', 'hair'),
    pisa: {
      uses: [
        this.#pushed('left', { x: -480 }),
        this.#pushed('right', { x: 480 }),
        this.#pushed('down', { y: -800 }),
        this.#pushed('up', { y: 800 }),
      ],
    },
    penzai: { id: 5, onto: 'before_5' },
    before_6: { id: 6, tap: 30 },
    rili: { id: 7, onto: 'before_7' },
    before_8: this.#swiped(8, 'up'),
    before_9: this.#swiped(9, 'left'),
    er: { id: 10, swipe: 'up', past: 120, stays: true, does: () => this.glide('erzi', { y: -190 }) },
  } as const;

  /** The pizza leaves mum's picture on the side to which it is pushed. */
  #pushed(swipe: Way, to: Partial<Point>) {
    return { id: 4, swipe, past: 10, stays: true, does: () => this.glide('pisa', to, 0.3) } as const;
  }

  /** Any way will do; the hand of a tip shows this one. */
  #swiped(id: number, shown: Way) {
    return { uses: [shown, 'any' as const].map(swipe => ({ id, swipe, past: 10 })) };
  }

  /** He takes it wherever it is let go on him, also below the frame. */
  #put(id: number, slot: Slot, instead?: Slot) {
    const does = () => this.change('erzi', { shows: [slot], hides: instead ? [instead] : [] });
    return { uses: (['er', 'erzi'] as const).map(onto => ({ id, onto, does })) };
  }
}
