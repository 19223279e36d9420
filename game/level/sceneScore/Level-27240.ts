import type scene from './Level-27240.scene.ts';
import { UpgradeContestLevelBase } from './UpgradeContestLevelBase.ts';

/** The anchor lies in a crate. In the end nobody gets away. */
export default class Level27240 extends UpgradeContestLevelBase<typeof scene> {
  protected override readonly boxes = {
    chuanmao_box: { does: () => this.show('chuanmao') },
  } as const;

  protected override async winAnim() {
    await this.wait(0.5);
    this.playFadeInAnim('js1');
    await this.playFadeInAnim('js2');
    await super.winAnim();
  }
}
