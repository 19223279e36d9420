import type scene from './Level-30614.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Three are sent away, and the fourth gets the badge. */
export default class Level30614 extends ReplyDuelLevel<typeof scene> {
  protected override readonly boxes = {
    pai_box: { id: 4, onto: 'kemen' },
  } as const;

  protected override updateChooseView() {
    super.updateChooseView();
    if (this.curStep === 4) this.show('pai_box');
  }
}
