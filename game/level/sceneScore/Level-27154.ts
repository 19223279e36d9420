import type scene from './Level-27154.scene.ts';
import { UpgradeContestLevelBase } from './UpgradeContestLevelBase.ts';

/** Somebody's wishes pay for two others. */
export default class Level27154 extends UpgradeContestLevelBase<typeof scene> {
  protected override readonly excess = {
    gui: () => void this.playAnimation('gui', 'animation3'),
    yu: () => void this.playAnimation('yu', 'animation3'),
  };
  protected override readonly changes = {
    6: () => {
      this.change('gui', { shows: ['suit', 'jing'] });
      this.playAnimation('gui', 'animation2');
    },
    11: () => {
      this.change('yu', { shows: ['jiafa'] });
      this.playAnimation('yu', 'animation2');
    },
  };

  protected override async opening() {
    this.state = 'checkWin';
    await this.speak('10001');
    await this.changeScene(() => this.enterRoom());
    this.state = 'waitTouch';
  }

  /** Being human is hard work. */
  protected override async winAnim() {
    await this.changeScene(
      () => {
        this.change('guiren', { shows: ['zhong'] });
        this.playAnimation('guiren', 'animation2');
        this.change('yuren', { shows: ['bi', 'bao'] });
        this.playAnimation('yuren', 'animation2');
      },
      0.8,
      '上了一天班',
    );
    await super.winAnim();
  }
}
