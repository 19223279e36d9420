import { GroupPhotoLevelBase } from './GroupPhotoLevelBase.ts';
import type scene from './Level-29442.scene.ts';

export default class Level29442 extends GroupPhotoLevelBase<typeof scene> {
  protected override opening() {
    return this.tell('start');
  }

  /** The master stands beside his first pupil. */
  protected override mended(fault: string) {
    if (fault !== 'huanwei' && fault !== 'shifu') return;
    const [left, right] = [this.at('monk').position, this.at('pig').position];
    this.move('monk', right);
    this.move('pig', left);
  }
}
