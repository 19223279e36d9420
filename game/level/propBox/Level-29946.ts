import type scene from './Level-29946.scene.ts';
import { VisitorLevelBase } from './VisitorLevelBase.ts';

/** All that lies about was hers. Only the cake is not, and it makes her stay. */
export default class Level29946 extends VisitorLevelBase<typeof scene> {
  protected override readonly boxes = {
    slideBox_1: { swipe: 'up', does: () => this.show('binOpen', 'propBox_1') },
    slideBox_3: { swipe: 'left', does: () => this.show('propBox_3') },
    doubleBox_5: { doubleTap: 'fridge', does: () => this.show('fridge', 'propBox_5') },
  } as const;
}
