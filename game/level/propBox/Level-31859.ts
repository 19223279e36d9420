import type scene from './Level-31859.scene.ts';
import { PropBoxLevelBase } from './PropBoxLevelBase.ts';

/** Left and right in turns, each tool for both. */
export default class Level31859 extends PropBoxLevelBase<typeof scene> {
  protected override readonly needs = {
    2: [1],
    3: [2],
    4: [3],
    5: [4],
    6: [5],
    7: [6],
    8: [7],
    9: [8],
    10: [9],
  };

  protected override readonly boxes = {
    hammer: this.#forBoth('hammer', 1),
    key: this.#forBoth('key', 3),
    dryer: this.#forBoth('dryer', 5),
    scissors: this.#forBoth('scissors', 7),
  } as const;

  #forBoth(tool: 'hammer' | 'key' | 'dryer' | 'scissors', first: number) {
    return {
      uses: [
        { id: first, onto: 'area_l', stays: true, does: () => this.putBack(tool) },
        { id: first + 1, onto: 'area_r' },
      ],
    } as const;
  }
}
