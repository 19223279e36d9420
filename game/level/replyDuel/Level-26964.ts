import type scene from './Level-26964.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** A dinner at which nobody may talk about money: whoever does pays the bill. */
export default class Level26964 extends ReplyDuelLevel<typeof scene> {
  protected override async showPrologue(): Promise<void> {
    await super.showPrologue();
    this.show('qian');
  }

  /** She is so happy that she says the word herself. */
  protected override async winAnim(): Promise<void> {
    await this.speak('win');
    await this.strike(this.figure('nv'));
    await this.speak('win2');
    this.playAnimation('nan', 'animation4');
    this.playAnimation('nv', 'pays');
    this.suc();
  }

  protected override async loseAnim(): Promise<void> {
    this.hide('nan', 'nv', 'table', 'qian');
    this.show('jiesuan');
    await this.speak('lose');
  }
}
