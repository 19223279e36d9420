import { GroupPhotoLevelBase } from './GroupPhotoLevelBase.ts';
import type scene from './Level-29442.scene.ts';

export default class Level29442 extends GroupPhotoLevelBase<typeof scene> {
  protected override readonly slash = ' / ';

  protected override opening() {
    return this.tell('start');
  }

  protected override develop() {
    for (const one of ['monk', 'pig', 'monkey', 'friar'] as const) this.playAnimation(one, 'blinks');
    this.hide('horse');
    this.show('dragon');
  }

  /** The master stands beside his first pupil. */
  protected override mended(fault: string) {
    if (fault !== 'huanwei' && fault !== 'shifu') return;
    const [left, right] = [this.at('monk').position, this.at('pig').position];
    this.move('monk', right);
    this.move('pig', left);
  }
}
