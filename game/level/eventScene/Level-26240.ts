import { ChapterLevelBase } from './ChapterLevelBase.ts';
import type scene from './Level-26240.scene.ts';

/** At home, in the park and on the stage: three gifts each, and what a grandchild would be good for is there without one. */
export default class Level26240 extends ChapterLevelBase<typeof scene> {
  protected override readonly boxes = {
    qian1: this.spots({ 1: 'before_1', 2: 'before_2', 3: 'before_3' }),
    bills: this.spots({ 4: 'tuiche', 5: 'before_5', 6: 'nainai' }),
    cash: this.spots({ 7: 'before_7', 8: 'laotou', 9: 'before_9' }),
  };
}
