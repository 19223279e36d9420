import { AUDIO_URL } from '../../common/LevelConstant.ts';
import { BarredWayLevel } from './BarredWayLevel.ts';
import type scene from './Level-30317.scene.ts';

/** Seven monsters are after the last piece of cake. None of them likes what he says is in it; the last one likes everything. */
export default class Level30317 extends BarredWayLevel<typeof scene> {
  protected override readonly boxes = {
    action1: this.uncovering({ brings: ['pic'], does: () => this.#lift() }),
    pic: { id: 7, onto: 'v7' },
  } as const;

  #lift(): Promise<void> {
    this.playRemoteSound(AUDIO_URL.SUC);
    return this.glide('before_win', { y: -418 }, 0.2);
  }

  /** There is a picture under the cloth. */
  protected override updateChooseView(): void {
    this.setShown('shan', this.curStep === this.totalStep);
    super.updateChooseView();
  }
}
