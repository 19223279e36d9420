import { Label } from '../../../engine/label.ts';
import { DialogueChoiceLevelBase } from './DialogueChoiceLevelBase.ts';
import type scene from './Level-29531.scene.ts';

/** An interview at the kindergarten, for the father. Every picture shows its answer to whoever looks twice. */
export default class Level29531 extends DialogueChoiceLevelBase<typeof scene> {
  protected override readonly losesAtOnce = true;
  protected override readonly revives = true;

  /** The question stays to be read while he chooses. */
  protected override async ask(): Promise<void> {
    const pictures = this.at('img').children;
    for (const [index, picture] of pictures.entries()) picture.active = index === this.curStep - 1;
    await super.ask();
    this.at('question').get(Label)!.text = this.table.lines![this.curStep]!.text;
    this.show('question');
  }

  /** The picture comes to life and proves him right. */
  protected override async chooseRight(): Promise<void> {
    this.hide('question');
    const picture = this.at('img').children[this.curStep - 1]!;
    for (const part of picture.children) part.active = part.name !== 'before';
    this.playAnimation('kid', 'kaixin');
    await this.wait(1.6);
    this.playAnimation('kid', 'daiji');
  }

  protected override chooseWrong(): Promise<void> {
    this.hide('question');
    return this.strike(this.figure('dad'));
  }

  protected override async winAnim(): Promise<void> {
    for (const happy of ['kid', 'dad'] as const) this.playAnimation(happy, 'kaixin');
    await this.speak('10003', '10004');
    this.suc();
  }
}
