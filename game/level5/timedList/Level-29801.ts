import type { Node } from '../../../engine/node.ts';
import type { ItemCard } from '../../stagecraft/ItemList.ts';
import { isAt } from '../../stagecraft/shapes.ts';
import type { CardRow } from '../../stagecraft/TimedListLevelBase.ts';
import type scene from './Level-29801.scene.ts';
import { PlacingLevelBase, type PlacingRow } from './PlacingLevelBase.ts';

const [EMPTY, ROOM] = [16, 68] as const;

/** A region goes to the end of its row, wherever in the row it is dropped, and the row grows. */
export default class Level29801 extends PlacingLevelBase<typeof scene> {
  protected override slotUnder({ icon, row }: ItemCard<CardRow>): Node | undefined {
    const { kind } = row as PlacingRow;
    return isAt(icon.worldPosition, this.dict.get(`row${kind}`)!) ? this.slotsFor(row)[0] : undefined;
  }

  protected override refreshCount(): void {
    super.refreshCount();
    for (const [name, strip] of this.dict) {
      const [, kind] = /^strip(\d)$/.exec(name) ?? [];
      const there = this.slots.filter(slot => slot.active && this.rowOf(Number(slot.name.slice(4)))?.kind === kind);
      if (kind) strip.width = EMPTY + ROOM * Math.max(there.length, 0.4);
    }
  }
}
