import { GroupPhotoLevelBase } from './GroupPhotoLevelBase.ts';
import type scene from './Level-31887.scene.ts';

/** Three brothers have to look as they did thirty years ago. */
export default class Level31887 extends GroupPhotoLevelBase<typeof scene> {
  protected override readonly firstTapCounts = true;

  protected override mended(fault: string) {
    if (fault === 'candles') this.show('flames');
  }

  protected override async develop() {
    this.playAnimation('p2', 'shy');
    this.playAnimation('p3', 'shy');
  }
}
