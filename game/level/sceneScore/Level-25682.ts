import type scene from './Level-25682.scene.ts';
import { UpgradeContestLevelBase } from './UpgradeContestLevelBase.ts';

/** Ten years later both have become people, and somebody has to be walked. */
export default class Level25682 extends UpgradeContestLevelBase<typeof scene> {
  protected override readonly changes = {
    7: () => this.change('gou', { shows: ['xiangquan'] }),
    15: () => this.change('gou', { shows: ['lingjie'] }),
  };

  /** He promises to be fair. */
  protected override async opening() {
    this.state = 'checkWin';
    await super.opening();
    await this.changeScene(() => this.enterRoom(), 1);
    this.state = 'waitTouch';
  }

  protected override async winAnim() {
    await this.changeScene(() => this.#goOut(), 0.8, '第二天早上');
    this.playAnimation('gouren', 'qian');
    await super.winAnim();
  }
  #goOut(): void {
    this.show('zhuren', 'shengzi');
    this.hide('border');
  }
}
