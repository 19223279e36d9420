import type scene from './Level-30201.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Two sisters, and a red packet that neither wants to keep. */
export default class Level30201 extends ReplyDuelLevel<typeof scene> {
  protected override readonly boxes = {
    slideBox_1: { swipe: 'up', when: () => this.curStep === this.totalStep, does: () => this.show('moveBox_1') },
    moveBox_1: { id: 7, onto: 'checkArea' },
  } as const;

  /** Before anybody can give it back. */
  protected override async winAnim(): Promise<void> {
    this.playAnimation('girl', 'runs');
    await this.glide('girl', { x: -560 }, 0.5);
    await super.winAnim();
  }
}
