import { GroupPhotoLevelBase } from './GroupPhotoLevelBase.ts';
import type scene from './Level-26489.scene.ts';

/** Three boys make a rather unsteady man. */
const LEAN = 4;
const BROTHERS = ['p1', 'p2', 'p3'] as const;

export default class Level26489 extends GroupPhotoLevelBase<typeof scene> {
  protected override opening() {
    return this.gather({ p1: -60, p3: 60 }, () => {
      this.hide(...BROTHERS);
      this.at('ht').angle = LEAN;
      this.show('ht');
    });
  }

  protected override mended(fault: string) {
    if (fault === 'p3_head') this.at('ht').angle = 0;
  }

  protected override async develop() {
    await this.wait(2.8);
    this.dealShowPlayAnim('yanwu');
    this.hide('ht');
    for (const [i, brother] of BROTHERS.entries()) {
      this.show(brother);
      this.playAnimation(brother, 'qi');
      this.glide(brother, { x: (i - 1) * 220 });
    }
  }
}
