import { Label } from '../../../engine/label.ts';
import { DialogueChoiceLevelBase } from './DialogueChoiceLevelBase.ts';
import type scene from './Level-29531.scene.ts';

/** An interview at the kindergarten, for the father. Every picture shows its answer to whoever looks twice. */
export default class Level29531 extends DialogueChoiceLevelBase<typeof scene> {
  protected override async ask(): Promise<void> {
    const pictures = this.at('img').children;
    for (const [index, picture] of pictures.entries()) picture.active = index === this.curStep - 1;
    this.at('question').get(Label)!.text = this.table.lines![this.curStep]!.text;
    this.at('progressText').get(Label)!.text = `${this.curStep}/${pictures.length}`;
    await super.ask();
  }

  /** While he chooses, it is read below the picture, where no bubble hides anything. */
  override isQuestion(): boolean {
    return false;
  }
  protected override showQuestion(shown: boolean): void {
    this.setShown('question', shown);
  }

  /** The picture comes to life and proves him right. */
  protected override async chooseRight(): Promise<void> {
    const picture = this.at('img').children[this.curStep - 1]!;
    for (const part of picture.children) part.active = part.name !== 'before';
    this.playAnimation('kid', 'kaixin');
    await this.wait(1.6);
    this.playAnimation('kid', 'daiji');
  }

  protected override chooseWrong(): Promise<void> {
    return this.strike(this.figure('dad'));
  }

  protected override async winAnim(): Promise<void> {
    for (const happy of ['kid', 'dad'] as const) this.playAnimation(happy, 'kaixin');
    await this.speak('win', 'win2');
    this.suc();
  }
}
