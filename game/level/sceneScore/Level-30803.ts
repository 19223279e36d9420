import { GroupPhotoLevelBase } from './GroupPhotoLevelBase.ts';
import type scene from './Level-30803.scene.ts';

/** Eight in costumes. Two of them hold each other's things, two wear each other's hats. */
export default class Level30803 extends GroupPhotoLevelBase<typeof scene> {
  protected override async develop() {
    await this.wait(2);
    for (const who of ['nan1', 'nan2', 'nv1', 'nv2', 'nv3', 'nv4', 'nv5', 'nv6'] as const)
      this.playAnimation(who, 'look');
  }
}
