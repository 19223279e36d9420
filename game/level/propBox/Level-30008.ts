import type scene from './Level-30008.scene.ts';
import { PropBoxLevelBase } from './PropBoxLevelBase.ts';

const [BACK, HAIR] = [1, 5];

/** The towel is needed twice: for her hair, and on the broom for her back. */
export default class Level30008 extends PropBoxLevelBase<typeof scene> {
  protected override readonly deeds = {
    [BACK]: () => this.#stillNeededFor(HAIR),
    [HAIR]: () => this.#stillNeededFor(BACK),
  };

  #stillNeededFor(other: number): void {
    if (!this.isDone(other)) this.putBack('maojin');
  }
}
