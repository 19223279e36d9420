import type scene from './Level-30200.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** A quarrel between brother and sister. The last word lies in a drawer. */
export default class Level30200 extends ReplyDuelLevel<typeof scene> {
  protected override readonly boxes = {
    slideBox_1: {
      swipe: 'down',
      when: () => this.curStep === this.totalStep,
      hides: ['chouti1'],
      brings: ['chouti2', 'moveBox_1'],
    },
    moveBox_1: { id: 9, onto: 'checkArea', does: () => this.change('boy', { shows: ['shijuan'] }) },
  } as const;
  protected hasShownMarks = false;

  protected override async showPrologue(): Promise<void> {
    await super.showPrologue();
    await this.playFadeOutAnim('mum');
  }

  protected override deed(): Promise<void> {
    this.hasShownMarks = true;
    return super.deed();
  }

  protected override async winAnim(): Promise<void> {
    await this.playFadeInAnim('mum');
    if (this.hasShownMarks) {
      await this.speak('marks');
      this.change('boy', { hides: ['shijuan'] });
      this.change('mum', { shows: ['shijuan'] });
    }
    await super.winAnim();
  }

  protected override async loseAnim(): Promise<void> {
    await this.playFadeInAnim('mum');
    await super.loseAnim();
  }
}
