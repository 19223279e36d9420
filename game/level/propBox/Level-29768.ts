import type scene from './Level-29768.scene.ts';
import { VisitorLevelBase } from './VisitorLevelBase.ts';

/** Everything upstairs is more urgent than breakfast. Only running water is not. */
export default class Level29768 extends VisitorLevelBase<typeof scene> {
  protected override readonly way = { x: 330, y: 220 };

  protected override readonly boxes = {
    slideBox_8: { id: 8, swipe: 'left' },
    clickBox_12: { id: 12, tap: 60, stays: true },
  } as const;
}
