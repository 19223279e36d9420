import type scene from './Level-28759.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Nobody is told to go. Each remembers something. */
export default class Level28759 extends ReplyDuelLevel<typeof scene> {
  protected override readonly boxes = {
    nan_box: { id: 5, onto: 'menkou' },
  } as const;

  protected override updateChooseView() {
    super.updateChooseView();
    if (this.curStep === 5) this.show('nan_box');
  }
}
