import type { TipId } from '../../level3/ZcTipHelper.ts';
import type scene from './Level-31859.scene.ts';
import { inOrder, PropBoxLevelBase } from './PropBoxLevelBase.ts';

/** The parcels lie side by side, and a tool is meant for the nearer one. */
const REACH = 150;

/** Left and right in turns, each tool for both. */
export default class Level31859 extends PropBoxLevelBase<typeof scene> {
  protected override readonly needs = inOrder(10);

  protected override readonly boxes = {
    hammer: this.#forBoth('hammer', 1),
    key: this.#forBoth('key', 3),
    dryer: this.#forBoth('dryer', 5),
    scissors: this.#forBoth('scissors', 7),
  } as const;

  /** Somebody wants to open what can't be seen yet, or takes the other's turn. */
  protected override lineForEarly(step: TipId, before: readonly TipId[]) {
    const outer = Number(step) - 2;
    return outer > 0 && !this.isCompletedById(outer) ? 'inside' : super.lineForEarly(step, before);
  }

  #forBoth(tool: 'hammer' | 'key' | 'dryer' | 'scissors', first: number) {
    return {
      uses: [
        { id: first, onto: 'area_l', within: REACH, stays: true, does: () => this.putBack(tool) },
        { id: first + 1, onto: 'area_r', within: REACH },
      ],
    } as const;
  }
}
