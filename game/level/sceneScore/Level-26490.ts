import { GroupPhotoLevelBase } from './GroupPhotoLevelBase.ts';
import type scene from './Level-26490.scene.ts';

const TEAM = ['p1', 'p2', 'p3', 'p4', 'p5'] as const;

export default class Level26490 extends GroupPhotoLevelBase<typeof scene> {
  protected override mended(fault: string) {
    if (fault !== 'pen') return;
    this.hide('san');
    this.show('shu');
    for (const who of TEAM) this.playAnimation(who, 'ying');
  }

  protected override async develop() {
    await this.wait(3);
    for (const who of TEAM) this.playAnimation(who, 'han');
  }
}
