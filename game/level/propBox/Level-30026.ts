import type scene from './Level-30026.scene.ts';
import { PropBoxLevelBase } from './PropBoxLevelBase.ts';

const HOTTEST = 45;
const DEGREES = 2;

/** Whatever sends a shiver down her back counts. */
export default class Level30026 extends PropBoxLevelBase<typeof scene> {
  protected override readonly area = 'area_role';

  protected override readonly boxes = {
    slideBox_2: { id: 2, swipe: 'sideways' },
    doubleBox_fridge: { doubleTap: 'fridge', does: () => this.show('opened', 'propBox_3') },
    slideBox_drawer: {
      swipe: 'down',
      stays: true,
      when: () => !this.at('propBox_6').active && !this.isCompletedById(6),
      does: () => this.show('propBox_6'),
    },
    knife: {
      onto: 'area_melon',
      does: () => {
        this.hide('uncut');
        this.show('propBox_9');
      },
    },
    clickBox_11: { id: 11, tap: 60, stays: true },
  } as const;

  protected override setProgressNum() {
    this.setText('lblValue', `温度：${HOTTEST - DEGREES * this._curStep}`);
  }
}
