import { LEVEL_WIDTH } from '../../common/window.ts';
import { GroupPhotoLevelBase } from './GroupPhotoLevelBase.ts';
import type scene from './Level-30803.scene.ts';

const EIGHT = ['nan1', 'nan2', 'nv1', 'nv2', 'nv3', 'nv4', 'nv5', 'nv6'] as const;

/** Eight in costumes. Two of them hold each other's things, two wear each other's hats. */
export default class Level30803 extends GroupPhotoLevelBase<typeof scene> {
  protected override async develop() {
    await this.wait(2);
    for (const who of EIGHT) this.playAnimation(who, 'look');
  }

  /** They run to where the sign points, out of the photo. */
  override async suc(delay?: number) {
    await Promise.all(EIGHT.map(who => this.glide(who, { x: this.at(who).x + LEVEL_WIDTH }, 0.9)));
    await super.suc(delay);
  }
}
