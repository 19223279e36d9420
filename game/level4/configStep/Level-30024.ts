import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-30024.scene.ts';

/** Some of the toys are on father, until they are taken off him. */
export default class Level30024 extends DoorCheckLevelBase<typeof scene> {
  protected override readonly boxes = {
    pifeng: this.#worn('before_1'),
    maozi: this.#worn('before_2'),
    tang: this.#worn('before_3'),
    qiang: this.#worn('before_4'),
  };

  #worn(slot: 'before_1' | 'before_2' | 'before_3' | 'before_4') {
    const set = (alpha: 0 | 1) => () => this.updataSlot('baba', slot, alpha);
    return { uses: [], lifted: set(0), putBack: set(1) };
  }
}
