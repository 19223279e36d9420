import type scene from './Level-26985.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

export default class Level26985 extends MakeOverLevelBase<typeof scene> {
  /** Whoever wants a taste is kicked out of the wood. */
  protected override async winAnim() {
    await this.speak('win', 'win2');
    for (const guest of ['nan', 'nv2'] as const) {
      this.glide('nv', { x: guest === 'nan' ? 0 : 130 }, 0.2);
      const kick = this.playAnimation('nv', 'ti', false);
      await this.wait(0.3);
      this.playRemoteSound('audio/common/hit');
      this.playAnimation(guest, 'feizou');
      this.glide(guest, { x: 800, y: 500 }, 0.6);
      await kick;
    }
    this.playAnimation('nv', 'chi');
    await this.speak('win3');
    this.suc();
  }
}
