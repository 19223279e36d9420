import type scene from './Level-28828.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Whatever the other one says can be seen to be wrong. */
export default class Level28828 extends ReplyDuelLevel<typeof scene> {
  protected override readonly boxes = {
    san_box: { id: 4, onto: 'zhongjian', does: () => this.show('san') },
  } as const;

  protected override updateChooseView() {
    super.updateChooseView();
    if (this.curStep === 4) this.show('san_box');
  }
}
