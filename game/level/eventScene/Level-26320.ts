import type scene from './Level-26320.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

/** The note goes from one who owes to the next, and lies with each of them for a moment. */
export default class Level26320 extends RegisterEventLevelBase<typeof scene> {
  protected override readonly boxes = {
    qian: { id: 1, onto: 'lishu' },
    after_1: { id: 2, onto: 'mama' },
    after_2: { id: 3, onto: 'nainai' },
    after_3: { id: 4, onto: 'yeye' },
    after_4: { id: 5, onto: 'xiaopang' },
    after_5: { id: 6, onto: 'baba' },
    shou: { id: 7, swipe: 'right', after: 8 },
  } as const;
}
