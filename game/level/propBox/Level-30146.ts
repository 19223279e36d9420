import type scene from './Level-30146.scene.ts';
import { PropBoxLevelBase } from './PropBoxLevelBase.ts';

/** Whatever flies out of the window, in any order, and the water last. */
export default class Level30146 extends PropBoxLevelBase<typeof scene> {
  protected override readonly area = 'area_role';
  protected override readonly needs = { 9: [1, 2, 3, 4, 5, 6, 7, 8] };

  protected override readonly boxes = {
    dogBox: { id: 8, tap: 60, stays: true },
    basin: { id: 9, tap: 60, does: () => this.show('drops') },
  } as const;
}
