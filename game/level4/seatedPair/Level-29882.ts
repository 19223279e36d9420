import type scene from './Level-29882.scene.ts';
import { SeatedPairJudgeLevelBase } from './SeatedPairJudgeLevelBase.ts';

/** A bowl with gold paint on it is as good as a golden one, as long as nobody has seen it empty. */
export default class Level29882 extends SeatedPairJudgeLevelBase<typeof scene> {
  protected override readonly boxes = {
    douleBox_4: { id: 4, doubleTap: 'window', does: () => this.show('show_4', 'guang') },
    moveBox_5: { uses: [this.#fan('handNode1'), this.#fan('handNode2'), this.#fan('mainNode')] },
    drawerBox: { swipe: 'down', does: () => this.show('drawer2', 'moveBox_8') },
    moveBox_8: { onto: 'propBox_10', beyond: 10, does: () => this.#gild() },
  } as const;

  #fan(hand: 'handNode1' | 'handNode2' | 'mainNode') {
    return { id: 5, onto: hand, beyond: 10, does: () => void this.playAnimation('hand', 'fans') } as const;
  }

  #gild() {
    this.hide('propBox_10');
    this.show('propBox_8');
  }

  protected override tidy() {
    this.hide('guang');
    this.playAnimation('hand', 'animation');
  }

  protected async winAnim() {
    this.playAnimation('hand', 'happy');
    await this.speak('win');
    this.hide('hand');
    this.show('fox', 'shine');
    await this.speak('fox');
    await this.speakIn(this.bubbleOf(2), 'last');
    this.suc();
  }

  protected async loseAnim() {
    await this.speak('lose');
    this.at('unmasked').x = this.seat(1).x;
    this.show('unmasked');
    await this.speakIn(this.bubbleOf(1), 'dinner');
  }
}
