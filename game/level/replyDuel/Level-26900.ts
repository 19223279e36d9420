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
  protected chosen = 0;
  protected override chooseWrong(index: number): Promise<void> {
    this.chosen = index;
    return this.act('shengqi', this.whoSays(`${this.replyId(index)}_1`));
  }

  /** He who holds them apart until the end is seen there still at night. */
  protected override async loseAnim(): Promise<void> {
    if (this.curStep === this.totalStep && this.chosen === 0) {
      await this.speak('both');
      this.playAnimation('you', 'shengqi');
    }
    if (this.curStep < this.totalStep || this.chosen === 0) {
      this.playAnimation('zhongjian', 'shengqi');
      return super.loseAnim();
    }
    const scene = this.chosen === 1 ? 'scene2' : 'scene3';
    this.show(scene);
    await this.glide(scene, { x: 0 }, 0.3);
    await this.tell(this.chosen === 1 ? 'night' : 'tired');
  }

  /** Somebody has seen them quarrel before. */
  protected override async deed(): Promise<void> {
    this.playAnimation('zhongjian', 'daiji');
    await this.playFadeInAnim('last');
    await super.deed();
  }

  /** They have leant against her hands with all their might. */
  protected override async winAnim(): Promise<void> {
    this.hide('board');
    await Promise.all([
      this.glide('zhongjian', { y: -1200 }, 0.5),
      this.glide('zuo', { x: -45 }, 0.4),
      this.glide('you', { x: 145 }, 0.4),
    ]);
    await this.speak('win', 'win2');
    this.playAnimation('zuo', 'bao');
    this.playAnimation('you', 'bao');
    await this.speak('win3', 'win4');
    this.suc();
  }
}
