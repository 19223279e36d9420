import { AnswerLevelBase } from './AnswerLevelBase.ts';
import type scene from './Level-29242.scene.ts';

/** The teacher is the first one out of the door. */
export default class Level29242 extends AnswerLevelBase<typeof scene> {
  protected override async winAnim(): Promise<void> {
    await this.tell('10003');
    await this.glide('teacher', { x: -620 }, 0.5);
    await this.tell('bag');
    this.suc();
  }
}
