import type scene from './Level-30884.scene.ts';
import { PropBoxLevelBase } from './PropBoxLevelBase.ts';

const PATS = 5;

/** She is tried with three things, then patted, and only then the umbrella is lifted. */
export default class Level30884 extends PropBoxLevelBase<typeof scene> {
  protected override readonly area = 'woman';
  protected override readonly needs = { 4: [1, 2, 3], 5: [4] };

  protected override readonly boxes = {
    woman: { id: 4, tap: 60, times: PATS, each: (count: number) => this.patted(count), stays: true },
    umbrella: { id: 5, swipe: 'up' },
  } as const;

  protected patted(count: number) {
    if (count < PATS) this.tell(`pat_${count}` as 'pat_1');
  }
}
