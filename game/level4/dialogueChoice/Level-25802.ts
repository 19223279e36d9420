import { tween } from '../../../engine/tween.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import { DialogueChoiceLevelBase } from './DialogueChoiceLevelBase.ts';
import type scene from './Level-25802.scene.ts';

/** So long he waits for the bag, and then he comes for it. Now and then it can be seen how well it would fly. */
const WAITS = [2, 2, 2] as const;
const COMES = 4;
const NEAR = { x: 215, y: -490, scaleX: -1.23, scaleY: 1.23 };

/** A call to the police that must sound like a dinner order. */
export default class Level25802 extends DialogueChoiceLevelBase<typeof scene> {
  override swipeReach = 100;
  protected override readonly boxes = {
    action: { id: 7, swipe: 'up' },
  } as const;
  /** The bag has hit him, or he has taken the phone. */
  isHua1 = false;

  protected override async ask(): Promise<void> {
    if (this.curStep === this.totalStep) this.#comeForBag();
    await super.ask();
  }

  async #comeForBag(): Promise<void> {
    this.playAnimation('role2', 'yundao');
    for (const seconds of WAITS) {
      await this.wait(seconds);
      if (this.isHua1) return;
      this.sign(this.at('action'), 'up');
    }
    await tween(this.at('role3')).to(COMES, NEAR).start().done();
    if (!this.isHua1) this.lose();
  }

  protected override async chooseRight(): Promise<void> {
    if (this.curStep === this.totalStep) return;
    this.playRemoteSound(AUDIO_URL.RIGHT);
    await this.act('kaixin', this.figure('role1'));
  }

  /** He comes, no matter what she says. */
  protected override chooseWrong(): Promise<void> {
    return this.act('shengqi', this.figure('role3'));
  }

  protected override deed(): Promise<void> {
    this.isHua1 = true;
    this.at('role3').stopTweens();
    return super.deed();
  }

  protected override get isComplete() {
    return this.isHua1;
  }
  /** No reply ends the last step: it is asked again. */
  protected override checkIsWin(): void {
    if (this.state === 'over') return; // he came while her reply was judged
    const isOpen = this.curStep === this.totalStep;
    if (!isOpen) super.checkIsWin();
    else if (this.isHua1) this.finish();
    else {
      this.tipHelper!.undo(this.curStep);
      this.updateChooseView();
    }
  }

  protected override async winAnim(): Promise<void> {
    await this.playAnimation('role2', 'da', false);
    this.show('jj2');
    this.playRemoteSound(AUDIO_URL.COLLISION);
    await this.wait(1);
    this.hide('jj2');
    this.show('jj3');
    await this.speak('arrives', 'caught');
    this.suc();
  }

  protected override async loseAnim(): Promise<void> {
    if (this.isHua1) return;
    this.isHua1 = true;
    this.state = 'over';
    this.hide('chooseLayer');
    this.playAnimation('role1', 'jingya');
    await tween(this.at('role3')).to(0.5, NEAR).start().done();
    await this.speak('comes', 'cries');
    this.show('jj4');
    this.playRemoteSound(AUDIO_URL.GIRL_CRY);
    await this.wait(1);
    this.hide('jj4');
    this.show('jj1');
    await this.speak('haunts');
  }
}
