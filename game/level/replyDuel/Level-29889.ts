import type scene from './Level-29889.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Whoever asks is asked back, all the way home. */
export default class Level29889 extends ReplyDuelLevel<typeof scene> {
  protected override readonly boxes = {
    feiji_box: { id: 4, onto: 'ma' },
  } as const;

  protected override updateChooseView() {
    super.updateChooseView();
    if (this.curStep === 4) this.show('feiji_box');
  }
}
