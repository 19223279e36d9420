import { onClickEvent } from '../../common/LevelUtil.ts';
import type scene from './Level-29605.scene.ts';
import { TypoHuntLevelBase } from './TypoHuntLevelBase.ts';

/** One stroke lies between a kind word and an insult, and he says himself when the letter is right. */
export default class Level29605 extends TypoHuntLevelBase<typeof scene> {
  protected isPosted = false;

  override onAssetLoadedAllFinishHandle() {
    super.onAssetLoadedAllFinishHandle();
    onClickEvent(this.at('okBtn'), () => this.takesTouches && this.#post());
  }

  async #post() {
    this.state = 'checkWin';
    this.isPosted = true;
    this.playClickSound();
    this.hide('okBtn');
    this.setShown('pageScrollView', false);
    this.setShown('element', false);
    this.setShown('lblTitle', false);
    this.show('herHome', 'nv');
    await this.speak('submit');
    await this.finish();
  }

  protected override loseAnim() {
    this.hide('okBtn');
    return super.loseAnim();
  }

  protected override get isComplete() {
    return this.isPosted;
  }
  /** Nobody tells him how good it is until she has read it. */
  protected override async checkIsWin() {
    if (this._curMisspellNum > 0) return;
    await this.wait(2);
    if (!this.isPosted) this.speak('ready');
  }

  protected override async finish() {
    const left = this._curMisspellNum;
    if (left === 0) return super.finish();
    await this.#reply('lose');
    this.tellMistake(`您寄出的信里还有${left}个错别字`);
    return this.fail(1);
  }
  protected override async winAnim() {
    await this.#reply('win');
    await this.suc(1.8);
  }
  async #reply(end: 'win' | 'lose') {
    this.state = 'over';
    await this.changeScene(() => {
      this.hide('herHome', 'nv');
      this.showEndPage();
    });
    await this.actOut(end, `${end}2`, `${end}3`);
    await this.wait(1);
  }
}
