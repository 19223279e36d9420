import type scene from './Level-31048.scene.ts';
import { PropBoxLevelBase } from './PropBoxLevelBase.ts';

const STROKES = 5;

/** Tool after tool, then five strokes where it itches. */
export default class Level31048 extends PropBoxLevelBase<typeof scene> {
  protected override readonly area = 'area_role';
  protected override readonly needs = { 2: [1], 3: [2], 4: [3], 5: [4], 6: [5], 7: [6], 8: [7], 9: [8] };

  protected override readonly boxes = {
    body: {
      uses: [
        { id: 3, tap: 60, stays: true, when: () => !this.isCompletedById(3) },
        { id: 8, swipe: 'down', stays: true, does: () => this.show('water') },
        { id: 9, tap: 60, times: STROKES, each: (count: number) => this.stroked(count), stays: true },
      ],
    },
  } as const;

  /** The wrong tool hurts him, and that costs a try. */
  protected override tellEarly(...told: Parameters<PropBoxLevelBase['tellEarly']>) {
    super.tellEarly(...told);
    this.miss();
  }

  protected stroked(count: number) {
    if (count < STROKES) this.tell(`rub_${count}` as 'rub_1');
  }
}
