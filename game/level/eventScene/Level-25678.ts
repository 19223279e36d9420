import { ChapterLevelBase } from './ChapterLevelBase.ts';
import type scene from './Level-25678.scene.ts';

/** Money for the car, then for the family; and when there is enough of it, time. */
export default class Level25678 extends ChapterLevelBase<typeof scene> {
  protected override readonly boxes = {
    gold: this.spots({ 2: 'che', 3: 'che' }),
    bills: this.spots({ 10: 'qiang', 11: 'before_11', 12: 'mama', 13: 'nver', 14: 'before_14' }),
    clocks: this.spots({ 15: 'mama', 16: 'nver' }),
  };
}
