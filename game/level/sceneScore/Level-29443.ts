import { GroupPhotoLevelBase } from './GroupPhotoLevelBase.ts';
import type scene from './Level-29443.scene.ts';

export default class Level29443 extends GroupPhotoLevelBase<typeof scene> {
  protected override opening() {
    return this.tell('start');
  }

  /** The two brides change places: white beside white, red beside red. */
  protected override mended(fault: string) {
    if (fault !== 'zhanwei') return;
    const [left, right] = [this.at('hongniang').position, this.at('bainiang').position];
    this.move('hongniang', right);
    this.move('bainiang', left);
  }
}
