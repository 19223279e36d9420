import { ErrandLevelBase } from './ErrandLevelBase.ts';
import type scene from './Level-26529.scene.ts';

/** Twelve dumbbells, all alike. The girl lifts one only once she has seen her idol do it. */
export default class Level26529 extends ErrandLevelBase<typeof scene> {
  protected override readonly boxes = {
    irons: this.spots({
      1: 'area1',
      2: 'area2',
      3: 'spider',
      4: 'dog',
      5: 'mama',
      6: 'baby',
      7: 'vase',
      8: 'fish',
      9: 'wang',
      10: 'area10',
      11: 'mouse',
      12: 'nver',
    }),
    longClick9: { hold: this.holdSeconds, brings: ['landing', 'wang'] },
    LSlide10: { swipe: 'left', brings: ['area10'] },
    DSlide11: { swipe: 'down', brings: ['mouse'] },
    longClick12: { hold: this.holdSeconds, brings: ['kai', 'move12'] },
    move12: { id: 13, onto: 'nver', brings: ['nver'] },
  } as const;
}
