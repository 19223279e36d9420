/*
 * Leads through two rooms of clues and a third that is won by a single drop. In the second room
 * the phone is shown together with the question, and answering it is the way on. The last drop
 * starts the ending through checkWin.
 */
import { tween } from '../../../engine/tween.ts';
import { ClueHuntLevelBase } from './ClueHuntLevelBase.ts';
import type scene from './Level-25480.scene.ts';

/** A patient takes the doctor's closing time for his own. The last scene has no clues: it only needs more time. */
export default class Level25480 extends ClueHuntLevelBase<typeof scene> {
  protected override readonly rooms = {
    1: { taps: { doctor1: () => this.speak('howLong') } },
    2: {
      needs: { console: () => this.#delightSon() },
      taps: { jianshiClick: () => this.#answerPhone() },
      wayOut: 'jianshiClick',
      ends: () => this.#ring(),
    },
    3: { tools: { shalouDrag: { to: 'shalouTarget', does: () => this.#turnTime() } } },
  } as const;

  /**
   * The third room has no clue to bring a hint with it, so the hint for the hourglass is added
   * here.
   */
  protected override getClickNode() {
    const tips = super.getClickNode();
    if (this.currentSceneIndex === 3) tips.push([this.at('shalouDrag'), '拖动沙漏到医生的桌子']);
    return tips;
  }

  #delightSon() {
    this.playAnimation('renlong', 'animation2');
    return true;
  }

  /** The question has no right answer, but the phone has one. */
  #ring() {
    this.playSound('phone');
    this.show('jianshi', 'jianshiClick');
    this.ShowChooseBtn();
  }

  /**
   * The buttons go first, so the question cannot be answered while the phone is still hopping.
   */
  async #answerPhone() {
    this.hide('jianshiClick', 'btnLayer');
    this.playAnimation('renlong', 'animation3');
    await this.playAnimation('jianshi', 'animation2', false);
    this.passTrap();
  }

  /**
   * Touch is off before the spin, and the win is checked only after it has been played out.
   */
  async #turnTime() {
    this.isDisableTouch(true);
    this.playSound('sand');
    this.hide('xx');
    this.show('shalou');
    tween(this.scene()).to(0.3, { scaleX: 1.1, scaleY: 1.1 }).start();
    await this.playAnimation('shalou', 'animation2', false);
    this.playAnimation('renlong3', 'animation5');
    this.checkWin();
  }

  protected override kill() {
    return super.kill('thunder');
  }

  protected override async ending() {
    await this.speak('win1', 'win2', 'win3');
    this.playAnimation('patient3', 'shock');
    await this.speak('win4');
  }
}
