import type scene from './Level-25750.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

const LULLABY = 4;

/** Three want to get in. The fourth wants to sleep, and a lollipop is as good as a stick. */
export default class Level25750 extends ReplyDuelLevel<typeof scene> {
  protected override readonly boxes = {
    bangbangtangDrag: { id: LULLABY, onto: 'muyutarget' },
  } as const;

  protected override updateChooseView() {
    super.updateChooseView();
    if (this.curStep === LULLABY) this.show('bangbangtangDrag');
  }
}
