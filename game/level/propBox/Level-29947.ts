import type scene from './Level-29947.scene.ts';
import { VisitorLevelBase } from './VisitorLevelBase.ts';

/** Other lights and small fears call her away. The lamp goes out last. */
export default class Level29947 extends VisitorLevelBase<typeof scene> {
  protected override readonly boxes = {
    slideBox_8: { id: 8, swipe: 'right' },
    slideBox_10: { id: 10, swipe: 'down', when: () => this._curStep === this._totalStep - 1 },
  } as const;
}
