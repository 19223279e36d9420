import type scene from './Level-30488.scene.ts';
import { PropBoxLevelBase } from './PropBoxLevelBase.ts';

/** What lies about in the forest does for horns, claws and wings. */
export default class Level30488 extends PropBoxLevelBase<typeof scene> {
  protected override readonly area = 'area_role';

  protected override readonly boxes = {
    slideBox_tree: { swipe: 'right', does: () => this.show('propBox_6') },
    doubleBox_grass: { doubleTap: 'grass', does: () => this.show('propBox_8') },
  } as const;
}
