import { AnswerLevelBase } from './AnswerLevelBase.ts';
import type scene from './Level-24754.scene.ts';

/** The right answer is whatever was heard before the question. */
export default class Level24754 extends AnswerLevelBase<typeof scene> {
  protected override async winAnim(): Promise<void> {
    await this.tell('win');
    await this.glide('wife', { x: -600 }, 0.8);
    await this.tell('snack');
    this.suc();
  }
}
