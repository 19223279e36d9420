import type scene from './Level-28879.scene.ts';
import { TrayLevelBase } from './TrayLevelBase.ts';

export default class Level28879 extends TrayLevelBase<typeof scene> {
  protected readonly partInfo = 9;

  protected override async winAnim(): Promise<void> {
    await this.playFadeInAnim('change');
    await super.winAnim();
  }
}
