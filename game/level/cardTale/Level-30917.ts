import { MakeOverLevelBase } from '../sceneScore/MakeOverLevelBase.ts';
import type scene from './Level-30917.scene.ts';

const LAST = 6;

/** The cauldron may be given to the first card at any time, and counts in the end. */
export default class Level30917 extends MakeOverLevelBase<typeof scene> {
  isForged = false;
  protected override readonly boxes = {
    ding: {
      uses: (['hehua', 'zhen', 'lunzi', 'xiangyun', 'toufa', 'lianou'] as const).map((card, i) => ({
        onto: card,
        when: () => this.curStep === i + 1,
        does: () => this.#forge(),
      })),
    },
  };

  #forge() {
    this.isForged = true;
    if (this.curStep === LAST) this.reveal('dinglian', 'lianou');
    else this.tell('forged');
  }

  protected override updateChooseView() {
    super.updateChooseView();
    if (this.curStep === LAST && this.isForged) this.reveal('dinglian', 'lianou');
  }

  /** It has to be given once more. */
  protected override resume() {
    if (this.curStep === LAST) {
      this.isForged = false;
      this.putBack('ding');
    }
    super.resume();
  }
}
