import { GroupPhotoLevelBase } from './GroupPhotoLevelBase.ts';
import type scene from './Level-26928.scene.ts';

export default class Level26928 extends GroupPhotoLevelBase<typeof scene> {
  protected override mended(fault: string) {
    if (fault === 'boy1' || fault === 'girl1') this.#changePlaces();
  }

  #changePlaces() {
    const [boy, girl] = [this.at('p3').position, this.at('p1').position];
    this.move('p3', girl);
    this.move('p1', boy);
  }

  /** As soon as the photo is taken, everybody goes back to whom he came with. */
  protected override async develop() {
    await this.wait(1.2);
    this.#changePlaces();
    for (const who of ['p1', 'p2', 'p3', 'p4'] as const) this.playAnimation(who, 'xiao');
  }
}
