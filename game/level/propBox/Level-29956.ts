import type scene from './Level-29956.scene.ts';
import { PropBoxLevelBase } from './PropBoxLevelBase.ts';

/** All that people are said to eat. */
export default class Level29956 extends PropBoxLevelBase<typeof scene> {
  protected override readonly area = 'area_role';

  protected override readonly boxes = {
    slideBox_horse: { swipe: 'left', does: () => this.show('propBox_4') },
    doubleBox_7: {
      doubleTap: 'cupboard',
      stays: true,
      when: () => !this.at('propBox_7').active,
      does: () => this.show('propBox_7'),
    },
    clickBox_fan: { tap: 60, stays: true, does: () => this.show('propBox_11') },
  } as const;
}
