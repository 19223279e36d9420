import type scene from './Level-30541.scene.ts';
import { PropBoxLevelBase } from './PropBoxLevelBase.ts';

const BLASTS = 5;

/** She is made to turn round in any order, and the umbrella comes last. */
export default class Level30541 extends PropBoxLevelBase<typeof scene> {
  protected override readonly area = 'area_woman';
  protected override readonly needs = { 6: [1, 2, 3, 4, 5] };

  protected override readonly boxes = {
    cloudBox: { id: 1, swipe: 'right' },
    horn: { id: 3, tap: 60, times: BLASTS, each: (count: number) => this.blown(count), stays: true },
    umbrella: { id: 6, swipe: 'up' },
  } as const;

  protected blown(count: number) {
    if (count < BLASTS) this.tell(`horn_${count}` as 'horn_1');
  }
}
