import type scene from './Level-30959.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** The person who comes with each prayer: some have two. */
const TURNS = [0, 0, 1, 1, 2, 3, 3];

/** A boy behind a statue answers those who pray to it, until it answers for itself. */
export default class Level30959 extends ReplyDuelLevel<typeof scene> {
  protected override readonly acts = { idle: 'daiji', talk: 'shuohua', hit: 'beida' };
  protected override readonly boxes = {
    box7: { id: 7, doubleTap: 'god', when: () => this.curStep === this.totalStep },
  } as const;

  protected override visitorFor(step: number) {
    return this.at('visitors').children[TURNS[step - 1]!];
  }

  /** It can hardly keep its face straight. */
  protected override updateChooseView(): void {
    if (this.curStep === this.totalStep) this.playAnimation('god', 'xiao');
    super.updateChooseView();
  }

  protected override async chooseRight(): Promise<void> {
    await Promise.all([this.act('touxiao', this.figure('god')), this.act('kaixin', this.whoSays(`${this.curStep}`))]);
  }
  protected override chooseWrong(): Promise<void> {
    return this.act('beida', this.figure('long5'));
  }

  protected override async loseAnim(): Promise<void> {
    this.whoSays(`${this.curStep}`)?.play('da');
    await super.loseAnim();
    this.playAnimation('long5', 'wen');
  }

  protected override async winAnim(): Promise<void> {
    this.whoSays(`${this.curStep}`)?.play('shengqi');
    await this.speak('win', 'win2');
    this.playAnimation('long5', 'wen');
    this.suc();
  }
}
