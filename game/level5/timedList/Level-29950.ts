import type { Node } from '../../../engine/node.ts';
import type { CardRow } from '../../stagecraft/TimedListLevelBase.ts';
import type scene from './Level-29950.scene.ts';
import { PlacingLevelBase } from './PlacingLevelBase.ts';

const [FIRST_SECONDS, NEXT_SECONDS] = [0.8, 0.3] as const;

/** They come forward one at a time, and each says what he has done for the dog. */
export default class Level29950 extends PlacingLevelBase<typeof scene> {
  protected queue: CardRow[] = [];

  protected override initScrollViewList(): CardRow[] {
    this.queue = super.initScrollViewList();
    this.after(FIRST_SECONDS, () => this.#present());
    return [];
  }

  #present(): void {
    const row = this.queue.shift();
    if (row) this.sayOver(this.list.add(row).icon, `lift_${row.id}`);
  }

  protected override fill(slot: Node, row: CardRow): void {
    super.fill(slot, row);
    this.after(NEXT_SECONDS, () => this.#present());
  }
}
