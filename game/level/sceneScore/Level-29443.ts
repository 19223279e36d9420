import { GroupPhotoLevelBase } from './GroupPhotoLevelBase.ts';
import type scene from './Level-29443.scene.ts';

export default class Level29443 extends GroupPhotoLevelBase<typeof scene> {
  protected override readonly slash = ' / ';

  protected override opening() {
    return this.tell('start');
  }
}
