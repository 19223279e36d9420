import { GroupPhotoLevelBase } from './GroupPhotoLevelBase.ts';
import type scene from './Level-25897.scene.ts';

export default class Level25897 extends GroupPhotoLevelBase<typeof scene> {
  protected override develop() {
    this.playAnimation('boss', 'kan');
    for (const who of ['p1', 'p2', 'p3'] as const) this.playAnimation(who, 'jing');
  }
}
