import type scene from './Level-31806.scene.ts';
import { inOrder, PropBoxLevelBase } from './PropBoxLevelBase.ts';

/** As the video has it, with a fire in the middle. Water would make it worse. */
export default class Level31806 extends PropBoxLevelBase<typeof scene> {
  protected override readonly area = 'area_role';
  protected override readonly isRecipe = true;
  protected override readonly needs = inOrder(10);

  protected override readonly boxes = {
    hood: { id: 7, tap: 60, stays: true, does: () => this.hide('smoke') },
    clickBox_1: { id: 1, tap: 60 },
    propBox_6: {
      id: 6,
      onto: 'area_role',
      does: () => {
        this.hide('after_5');
        this.show('smoke');
      },
    },
    propBox_8: { id: 8, onto: 'area_role', does: () => this.hide('after_6', 'after_3') },
    propBox_11: {
      id: 11,
      onto: 'area_role',
      when: () => this.isCompletedById(5) && !this.isCompletedById(6),
    },
  } as const;
}
