import type { Point } from '../../../engine/geometry.ts';
import type { SlotsOf } from '../../common/scene.ts';
import type { Way } from '../../stagecraft/gestures.ts';
import { anyWay } from '../../stagecraft/uses.ts';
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
    before_8: anyWay('up', { id: 8, past: 10 }),
    before_9: anyWay('left', { id: 9, past: 10 }),
    er: { id: 10, swipe: 'up', past: 120, stays: true, does: () => this.glide('erzi', { y: -190 }) },
  } as const;

  /** The pizza leaves mum's picture on the side to which it is pushed. */
  #pushed(swipe: Way, to: Partial<Point>) {
    return { id: 4, swipe, past: 10, stays: true, does: () => this.glide('pisa', to, 0.3) } as const;
  }

  /** He takes it wherever it is let go on him, also below the frame. */
  #put(id: number, slot: Slot, instead?: Slot) {
    const does = () => this.change('erzi', { shows: [slot], hides: instead ? [instead] : [] });
    return { uses: (['er', 'erzi'] as const).map(onto => ({ id, onto, does })) };
  }
}
