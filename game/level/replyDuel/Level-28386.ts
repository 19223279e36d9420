import type scene from './Level-28386.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Every answer has to sound brave. */
export default class Level28386 extends ReplyDuelLevel<typeof scene> {
  protected override readonly losesAtOnce = true;
  protected override readonly revives = true;
  protected override readonly boxes = {
    shou_box: { id: 5, swipe: 'left' },
  } as const;

  protected override updateChooseView() {
    super.updateChooseView();
    if (this.curStep === 5) this.show('shou_box');
  }
}
