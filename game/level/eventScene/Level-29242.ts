import { Label } from '../../../engine/label.ts';
import { AnswerLevelBase } from './AnswerLevelBase.ts';
import type scene from './Level-29242.scene.ts';

const LETTERS = ['A', 'B', 'C', 'D'];

/** Each question has a page of its own. The teacher is the first one out of the door. */
export default class Level29242 extends AnswerLevelBase<typeof scene> {
  protected override ask(): Promise<void> {
    for (const page of this.at('pages').children) page.active = page.name === `page${this.curStep}`;
    return super.ask();
  }

  /** The letters always stand in their order; only the answers move. */
  protected override updateChooseView(): void {
    super.updateChooseView();
    const inOrder = [...this.buttons].sort((one, other) => other.y - one.y || one.x - other.x);
    for (const [i, button] of inOrder.entries()) {
      const label = button.children[0]!.get(Label)!;
      label.text = `${LETTERS[i]} . ${label.text}`;
    }
  }

  protected override async winAnim(): Promise<void> {
    await this.tell('win');
    await this.glide('teacher', { x: -620 }, 0.5);
    await this.tell('bag');
    this.suc();
  }
}
