import type scene from './Level-30923.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Her own soul listens to nothing but figures. */
export default class Level30923 extends ReplyDuelLevel<typeof scene> {
  protected override readonly boxes = {
    hun_box: { id: 4, onto: 'nvren', does: () => this.glide('hun', { x: 20, y: -140 }, 0.4) },
  } as const;

  protected override updateChooseView() {
    super.updateChooseView();
    if (this.curStep === 4) this.show('hun_box');
  }

  /** The soul is home, and has not come alone. */
  protected override async winAnim() {
    this.hide('bao');
    this.change('nv', { shows: ['bag'] });
    await super.winAnim();
  }
}
