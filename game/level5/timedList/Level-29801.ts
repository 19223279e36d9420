import type { Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import type { NodeName } from '../../common/scene.ts';
import { isAt } from '../../stagecraft/shapes.ts';
import type { CardRow } from '../../stagecraft/TimedListLevelBase.ts';
import type scene from './Level-29801.scene.ts';
import { idOf, ListPictureLevelBase, type PlacingRow } from './ListPictureLevelBase.ts';

/** A strip is so long with nothing on it, grows so much with each region, and never longer than that. */
const STRIP = { empty: 40, each: 150, longest: 576 } as const;
const PAD = 14;
/** The size at which a region is seen when it has so much room. */
const ROOM = 60;
const LARGEST = 1.2;

/** A region goes to the end of its row, wherever in the row it is dropped. The row grows, and then they move up. */
export default class Level29801 extends ListPictureLevelBase<typeof scene> {
  protected override usesOf({ id, kind }: PlacingRow) {
    return [{ id, onto: `row${kind}` as NodeName<typeof scene> }];
  }

  /** Beside all rows it only goes back. */
  protected override misplaced(card: Node): void {
    const at = card.worldPosition;
    if (this.#rowAt(at)) super.misplaced(card);
    else this.refuse(card, at);
  }
  #rowAt(at: Point): string | undefined {
    return [...this.dict].find(([name, row]) => /^row\d$/.test(name) && isAt(at, row))?.[0].slice(-1);
  }

  /** In a wrong row it hears which way the right one is. */
  override refuse(thing: Node | undefined, at: Point): void {
    const own = this.rowOf(Number(thing?.name.replace('item', '')))?.kind;
    const there = this.#rowAt(at);
    const confession = thing?.name.replace('item', 'row_') ?? '';
    if (own && there && own !== there) {
      this.playRemoteSound(AUDIO_URL.ERROR);
      this.remark(this.table.lines?.[confession] ? confession : own < there ? 'higher' : 'lower');
    } else super.refuse(thing, at);
  }

  protected override initUI(): void {
    super.initUI();
    this.#stretch();
  }

  protected override fill(slot: Node, row: CardRow): void {
    this.#stretch(slot);
    super.fill(slot, row);
  }

  #stretch(coming?: Node): void {
    for (const [name, strip] of this.dict) {
      const [, kind] = /^strip(\d)$/.exec(name) ?? [];
      if (!kind) continue;
      const isThere = (slot: Node) => slot.active || slot === coming;
      const there = this.slots.filter(slot => isThere(slot) && this.rowOf(idOf(slot))?.kind === kind);
      strip.width = Math.min(STRIP.longest, STRIP.empty + STRIP.each * there.length);
      const room = (strip.width - 2 * PAD) / there.length;
      for (const [i, slot] of there.entries())
        Object.assign(slot, { x: strip.x + PAD + (i + 0.5) * room, scale: Math.min(LARGEST, room / ROOM) });
    }
  }
}
