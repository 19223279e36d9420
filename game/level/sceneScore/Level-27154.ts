import type scene from './Level-27154.scene.ts';
import { UpgradeContestLevelBase } from './UpgradeContestLevelBase.ts';

/** The last coin is in the turtle's shell. */
export default class Level27154 extends UpgradeContestLevelBase<typeof scene> {
  protected override readonly boxes = {
    gui_ke: { id: 100, tap: 30, brings: ['pre_item'] },
  } as const;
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

  /** Being human is hard work. */
  protected override async winAnim() {
    await this.changeScene(
      () => {
        this.playAnimation('guiren', 'animation2');
        this.change('yuren', { shows: ['bi'] });
        this.playAnimation('yuren', 'animation2');
      },
      0.8,
      '上了一天班',
    );
    await super.winAnim();
  }
}
