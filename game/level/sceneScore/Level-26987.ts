import { GroupPhotoLevelBase } from './GroupPhotoLevelBase.ts';
import type scene from './Level-26987.scene.ts';

export default class Level26987 extends GroupPhotoLevelBase<typeof scene> {
  /** Whoever touches her anywhere means her shoes, but hands point at these. */
  protected override doable() {
    return super.doable().filter(({ thing }) => thing.name !== 'p1_whole');
  }

  protected override async pose() {
    for (const who of ['p2', 'p3', 'p4'] as const) this.playAnimation(who, 'poses');
    await this.wait(0.8);
  }
}
