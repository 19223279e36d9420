import type scene from './Level-30092.scene.ts';
import { VisitorLevelBase } from './VisitorLevelBase.ts';

/** She runs out to show everybody, and comes back for more. The apple sends her to sleep. */
export default class Level30092 extends VisitorLevelBase<typeof scene> {
  protected override readonly boxes = {
    slideBox_5: { id: 5, swipe: 'left' },
    slideBox_8: { id: 8, swipe: 'up' },
    propBox_11: { id: 11, onto: 'area_role', stays: true },
  } as const;

  /** The ghost is still needed at her own place. */
  protected override cleared(id: number) {
    if (id === 11) this.putBack('propBox_11');
  }
}
