import { GroupPhotoLevelBase } from './GroupPhotoLevelBase.ts';
import type scene from './Level-26528.scene.ts';

export default class Level26528 extends GroupPhotoLevelBase<typeof scene> {
  protected override develop() {
    this.playAnimation('p1', 'qi');
    this.playAnimation('p2', 'jing');
    this.playAnimation('p3', 'ku');
  }
}
