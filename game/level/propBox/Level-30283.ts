import type scene from './Level-30283.scene.ts';
import { PropBoxLevelBase } from './PropBoxLevelBase.ts';

/** Each thing has an owner, and the dog knows where he dries it. */
export default class Level30283 extends PropBoxLevelBase<typeof scene> {
  protected override readonly area = 'area_role';

  protected override readonly boxes = {
    doubleBox_wardrobe: { doubleTap: 'wardrobe', does: () => this.show('wardrobe', 'propBox_1') },
    slideBox_drawer: {
      swipe: 'down',
      stays: true,
      when: () => !this.at('propBox_5').active && !this.isCompletedById(5),
      does: () => this.show('propBox_5'),
    },
    slideBox_curtain: {
      swipe: 'left',
      does: () => {
        this.hide('closed');
        this.show('opened', 'propBox_9');
      },
    },
  } as const;
}
