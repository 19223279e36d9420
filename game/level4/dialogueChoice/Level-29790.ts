import { Label } from '../../../engine/label.ts';
import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import { onClickEvent } from '../../common/LevelUtil.ts';
import { DialogueChoiceLevelBase } from './DialogueChoiceLevelBase.ts';
import type scene from './Level-29790.scene.ts';

const TRUE = '真的';
/** As wide as the screen. */
const LARGE = 1.28;

/** Twelve pictures, each true or false. What was answered wrongly counts in the end. */
export default class Level29790 extends DialogueChoiceLevelBase<typeof scene> {
  protected isLarge = false;

  override onLevelReady(): void {
    for (const picture of this.at('img').children)
      if (picture.child('lens'))
        onClickEvent(picture, () => this.state === 'waitTouch' && this.#enlarge(!this.isLarge));
    super.onLevelReady();
  }

  #enlarge(isLarge: boolean): void {
    this.answered();
    this.isLarge = isLarge;
    for (const part of ['img', 'frame'] as const)
      tween(this.at(part))
        .to(0.2, { scale: isLarge ? LARGE : 1 })
        .start();
  }

  protected override reply(index: number): Promise<void> {
    this.#enlarge(false);
    return super.reply(index);
  }

  protected override async ask() {
    for (const [index, picture] of this.at('img').children.entries()) picture.active = index === this.curStep - 1;
    await super.ask();
  }

  /** "True" is always on the left, or fingers would err where eyes did not. */
  protected override updateChooseView() {
    super.updateChooseView();
    const buttons = this.buttons.filter(button => button.active);
    const [left, right] = buttons.map(button => button.position).sort((a, b) => a.x - b.x);
    const isTrue = (button: Node) => button.children[0]!.get(Label)!.text === TRUE;
    for (const button of buttons) button.position = isTrue(button) ? left! : right!;
  }

  /** Shows the thing that gives it away. */
  protected override async chooseRight() {
    this.at('img').children[this.curStep - 1]!.child('after')!.active = true;
    this.playAnimation('naiSk', 'kaixin');
    await this.wait(1.2);
    this.playAnimation('naiSk', 'daiji');
  }
  protected override chooseWrong() {
    return this.act('leipi', this.figure('nvSk'));
  }

  protected override async winAnim() {
    await this.tell('win', 'win2');
    this.suc();
  }
}
