import type scene from './Level-30008.scene.ts';
import { PropBoxLevelBase } from './PropBoxLevelBase.ts';

/** Towel, tea and sun are good for her. Three things are not. */
export default class Level30008 extends PropBoxLevelBase<typeof scene> {
  protected override readonly area = 'area_role';

  protected override readonly boxes = {
    slideBox_9: { id: 9, swipe: 'left' },
    slideBox_drawer: {
      swipe: 'down',
      stays: true,
      when: () => !this.at('propBox_2').active && !this.isCompletedById(2),
      does: () => this.show('propBox_2'),
    },
    propBox_10: { id: 10, onto: 'area_3' },
  } as const;
}
