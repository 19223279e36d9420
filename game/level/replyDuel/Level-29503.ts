import { random } from '../../../engine/random.ts';
import { Hearts } from '../../stagecraft/Hearts.ts';
import { ChatReplyLevel } from './ChatReplyLevel.ts';
import type scene from './Level-29503.scene.ts';

/** A friend reads everything and answers nothing, until the message is right. In the end it is the other way round. */
export default class Level29503 extends ChatReplyLevel<typeof scene> {
  protected override readonly boxes = { yi: { id: 8, onto: 'nv', does: () => this.#putOn() } } as const;

  protected override updateChooseView(): void {
    const isLast = this.curStep === this.totalStep;
    if (isLast) this.setShown('yi', this.mistakes.made === 0);
    this.tell(isLast ? 'ti8' : `ti${Math.floor(random() * 3) + 1}`);
    super.updateChooseView();
  }

  #putOn(): void {
    this.change('nv', { shows: ['dress'], hides: ['clothes', 'zhou'] });
    this.hide('girl_talk'); // she no longer has porridge on her
  }

  protected override chooseRight(): Promise<void> {
    return this.act('animation4', this.figure('nv'));
  }
  protected override chooseWrong(): Promise<void> {
    this.named('hearts').get(Hearts)!.leave(0);
    return this.strike(this.figure('nv'));
  }

  protected override async winAnim(): Promise<void> {
    await this.wait(0.8);
    await this.changeScene(() => {
      this.hide('hearts', 'nv', 'chat');
      this.show('win');
    });
    await this.speak('win', 'win2');
    this.suc();
  }
}
