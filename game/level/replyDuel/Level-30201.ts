import type scene from './Level-30201.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Sister and brother, and a red packet that neither wants to keep. */
export default class Level30201 extends ReplyDuelLevel<typeof scene> {
  protected override readonly reactsToDeeds = false;
  protected override readonly boxes = {
    slideBox_1: this.uncovering({ brings: ['moveBox_1'], does: () => this.change('girl', { hides: ['doudai'] }) }),
    moveBox_1: { id: 7, onto: 'checkArea', does: () => this.change('boy', { shows: ['hongbao'] }) },
  } as const;

  /** She takes him at his word. */
  protected override async loseAnim(): Promise<void> {
    this.change('boy', { hides: ['hongbao'] });
    this.playAnimation('girl', 'runs');
    await this.glide('girl', { x: -560 }, 0.5);
    await this.speak('lose');
  }

  /** The boy has it, whatever was said last, and she is gone before anybody can give it back. */
  protected override async winAnim(): Promise<void> {
    this.hide('moveBox_1');
    this.change('girl', { hides: ['doudai'] });
    this.change('boy', { shows: ['hongbao'] });
    this.playAnimation('girl', 'runs');
    await this.glide('girl', { x: -560 }, 0.5);
    this.change('boy', { hides: ['hongbao'], shows: ['na'] });
    await this.speak('win');
    await this.glide('girl', { x: -265 }, 0.4);
    await this.speak('win2');
    this.playAnimation('boy', 'animation3');
    this.suc();
  }
}
