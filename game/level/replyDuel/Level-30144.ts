import type scene from './Level-30144.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** A soul wants good reasons to come back. */
export default class Level30144 extends ReplyDuelLevel<typeof scene> {
  protected override readonly boxes = {
    hun_box: { id: 4, onto: 'shenren', does: () => this.hide('hun') },
  } as const;

  protected override updateChooseView() {
    super.updateChooseView();
    if (this.curStep === 4) this.show('hun_box');
  }

  protected override async winAnim() {
    this.playAnimation('shenti', 'hui');
    await super.winAnim();
  }
}
