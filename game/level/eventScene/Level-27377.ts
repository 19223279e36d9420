import { AnswerLevelBase } from './AnswerLevelBase.ts';
import type scene from './Level-27377.scene.ts';

export default class Level27377 extends AnswerLevelBase<typeof scene> {
  protected override async winAnim(): Promise<void> {
    await this.tell('10003', 'prize');
    this.suc();
  }
}
