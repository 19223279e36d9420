import type scene from './Level-29662.scene.ts';
import { PropBoxLevelBase } from './PropBoxLevelBase.ts';

/** Eight things keep him from singing, and a cloud ends it. */
export default class Level29662 extends PropBoxLevelBase<typeof scene> {
  protected override readonly area = 'area_role';
  protected override readonly needs = { 9: [1, 2, 3, 4, 5, 6, 7, 8] };
  protected override readonly boxes = {
    slideBox_7: { id: 7, swipe: 'down' },
    pocket: { swipe: 'up', does: () => this.show('propBox_1') },
    bush: { swipe: 'left', does: () => this.show('propBox_5') },
    bin: { tap: 15, stays: true, when: () => !this.isCompletedById(8), does: () => this.show('propBox_8') },
    propBox_9: { id: 9, onto: 'area_9', does: () => this.show('covered') },
  } as const;
}
