import type { CardRow } from '../../stagecraft/TimedListLevelBase.ts';
import type scene from './Level-24140.scene.ts';
import { PlacingLevelBase } from './PlacingLevelBase.ts';

/** The dishes are in a box, and come into the list when it is opened. */
export default class Level24140 extends PlacingLevelBase<typeof scene> {
  override isRandomList = true;
  protected override readonly boxes = { box: { does: () => this.#open() } };
  protected packed: CardRow[] = [];

  protected override initScrollViewList(): CardRow[] {
    this.packed = super.initScrollViewList();
    return [];
  }

  #open(): void {
    for (const row of this.packed.splice(0)) this.list.add(row);
    this.actOut('opened');
  }
}
