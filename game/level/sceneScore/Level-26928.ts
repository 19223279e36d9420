import { GroupPhotoLevelBase } from './GroupPhotoLevelBase.ts';
import type scene from './Level-26928.scene.ts';

export default class Level26928 extends GroupPhotoLevelBase<typeof scene> {
  /** Who stood in each other's place. */
  pair: readonly ['p3', 'p1'] | readonly ['p2', 'p4'] = ['p3', 'p1'];

  protected override mended(fault: string) {
    if (fault !== 'boy1' && fault !== 'girl2') return;
    if (fault === 'girl2') this.pair = ['p2', 'p4'];
    this.#changePlaces();
  }

  #changePlaces() {
    const [one, other] = this.pair;
    const [here, there] = [this.at(one).position, this.at(other).position];
    this.move(one, there);
    this.move(other, here);
  }

  /** As soon as the photo is taken, everybody goes back to whom he came with. */
  protected override async develop() {
    await this.wait(1.2);
    this.#changePlaces();
    for (const who of ['p1', 'p2', 'p3', 'p4'] as const) this.playAnimation(who, 'xiao');
  }
}
