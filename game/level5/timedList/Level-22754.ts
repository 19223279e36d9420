import type { Node } from '../../../engine/node.ts';
import type { NodeName } from '../../common/scene.ts';
import { isAt } from '../../stagecraft/shapes.ts';
import { type Handling, usesOf } from '../../stagecraft/uses.ts';
import type scene from './Level-22754.scene.ts';
import { ListPictureLevelBase } from './ListPictureLevelBase.ts';

type Name = NodeName<typeof scene>;

/** The places in the middle of the nine crates. */
const MIDDLES = [10, 2, 3, 4, 12, 6, 7, 8, 9] as const;
const KINDS: Readonly<Record<string, number>> = { apple: 0, peach: 4 };
/** So near to the middle of its crate a fruit is let go in it. */
const REACH = 105;
/** The room above a crate, where its fruit is seen. */
const ROOM = 60;

/** Fruit is sorted into crates. It may be let go anywhere on its crate, and hides no sign where it is wrong. */
export default class Level22754 extends ListPictureLevelBase<typeof scene> {
  protected override boxOf(thing: Node): Handling<Name> {
    const [box, row] = [super.boxOf(thing), this.pieceOf(thing)];
    if (!row || this.slotsFor(row).length === 0) return box;
    const onto = `crate${KINDS[row.kind ?? ''] ?? row.id - 1}` as Name;
    return { ...box, uses: [...usesOf(box), { id: row.id, onto, within: REACH }] };
  }

  protected override back(box: Node): void {
    const { x, y } = box.worldPosition;
    const crate = this.named('crates').children.findIndex(one => [0, ROOM].some(up => isAt({ x, y: y - up }, one)));
    if (crate >= 0) {
      const [middle, right] = [crate, crate - (crate % 3) + 2].map(i => this.named(`place${MIDDLES[i]}`).worldPosition);
      box.worldPosition = { x: middle!.x, y: right!.y }; // the places for three small ones lie lower
    }
    super.back(box);
    if (crate >= 0 && this.named(`slot${MIDDLES[crate]}`).active) this.refuse(box, box.worldPosition);
  }
}
