import type scene from './Level-26900.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** A girl between two old men who quarrel. Whoever takes sides has one of them against her. */
export default class Level26900 extends ReplyDuelLevel<typeof scene> {
  protected override readonly acts = { idle: 'daiji', talk: 'shuohua', hit: 'shengqi' };
  protected override readonly boxes = { zhongjian_shou: { id: 7, swipe: 'down' } } as const;

  protected override updateChooseView(): void {
    if (this.curStep === this.totalStep) {
      this.show('zhongjian_shou');
      this.playAnimation('zhongjian', 'lan');
    }
    super.updateChooseView();
  }

  /** They calm down for a moment. */
  protected override chooseRight(): Promise<void> {
    return this.wait(0.3);
  }
  protected override chooseWrong(index: number): Promise<void> {
    return this.act('shengqi', this.whoSays(`${this.replyId(index)}_1`));
  }

  /** They have leant against her hands with all their might. */
  protected override async winAnim(): Promise<void> {
    this.hide('board');
    await Promise.all([
      this.glide('zhongjian', { y: -1200 }, 0.5),
      this.glide('zuo', { x: -10 }, 0.4),
      this.glide('you', { x: 130 }, 0.4),
    ]);
    await this.speak('10003', '10003_2');
    this.playAnimation('zuo', 'bao');
    this.playAnimation('you', 'bao');
    await this.playFadeInAnim('last');
    await this.speak('10003_3');
    this.suc();
  }
}
