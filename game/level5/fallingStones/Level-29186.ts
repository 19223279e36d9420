import { FallingStonesLevelBase } from './FallingStonesLevelBase.ts';
import type scene from './Level-29186.scene.ts';

const [CLEAR_Y, RISE_SECONDS] = [300, 0.6];

/** A monkey under a mountain wants to turn over. What he has carved there comes out as the fruit goes. */
export default class Level29186 extends FallingStonesLevelBase<typeof scene> {
  protected override readonly onTop = 999;

  protected override initNode() {
    super.initNode();
    this.at('carving').siblingIndex = this.named('panel').siblingIndex + 1; // behind the fruit
  }

  protected async ending() {
    this.setShown('grid', false);
    await this.glide('carving', { y: CLEAR_Y }, RISE_SECONDS);
    this.playAnimation('guowang', 'shengli');
    this.at('guowang').angle = -90;
    this.hide('nv2');
    this.show('nv3');
    this.playAnimation('nv3', 'talk');
    await this.comeForward({ guowang: -330, nv3: 190 });
    await this.speak('win', 'win2', 'win3', 'win4');
  }

  /** Whoever tries again is not to know it yet. */
  protected override collapse(): void {
    this.setShown('carving', false);
    super.collapse();
  }

  protected loseAnim() {
    this.hide('before_win2');
    return this.bury('guowang');
  }
}
