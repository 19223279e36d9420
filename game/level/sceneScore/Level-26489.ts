import { GroupPhotoLevelBase } from './GroupPhotoLevelBase.ts';
import type scene from './Level-26489.scene.ts';

export default class Level26489 extends GroupPhotoLevelBase<typeof scene> {
  protected override mended(fault: string) {
    if (fault === 'p2_foot') this.playAnimation('p2', 'ting');
  }
}
