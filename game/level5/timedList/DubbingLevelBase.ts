import type { Node } from '../../../engine/node.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import type { ItemCard } from '../../stagecraft/ItemList.ts';
import type { CardRow } from '../../stagecraft/TimedListLevelBase.ts';
import type { Box } from '../../stagecraft/uses.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import { idOf, PlacingLevelBase, type PlacingRow } from './PlacingLevelBase.ts';

/** How something is uncovered, and which places must be filled before. */
export interface Opener {
  readonly by: 'left' | 'right' | 'hold';
  readonly after: readonly number[];
}

const HELD_SECONDS = 0.8;
const SLIDE_UNITS = 100;

/**
 * One picture after the other shows who speaks as a shadow. The list keeps its people, who are needed again and again: those of
 * the same `kind` are one and the same. A tap on a shadow that has spoken plays its line again: the one in its bubble, which
 * `voiced` names by the place. What lies over a place in `covers` is pulled or held, and its own name's line comes then, if any.
 */
export class DubbingLevelBase<S extends Scene = Scene> extends PlacingLevelBase<S> {
  override isRandomList = true;
  get #openers(): Readonly<Record<string, Opener>> {
    return this.table.covers as Record<string, Opener>;
  }
  /** Which line a shadow speaks, by the number of its place. */
  get #voiced(): Readonly<Record<number, string>> {
    return this.table.voiced as Record<number, string>;
  }

  protected override initUI(): void {
    super.initUI();
    for (const [name, group] of this.dict) if (/^cardPlaces\d/.test(name)) this.initNodeEvent(group);
  }

  /** Everybody once. */
  protected override initScrollViewList(): CardRow[] {
    const rows = super.initScrollViewList() as PlacingRow[];
    return rows.filter(({ id, kind }) => !rows.some(row => row.kind === kind && row.id < id));
  }

  protected override slotsFor(row: PlacingRow): readonly Node[] {
    return super.slotsFor(row).filter(slot => this.named(`place${idOf(slot)}`).active);
  }

  protected override touchEnd2(card: ItemCard<CardRow>): boolean {
    super.touchEnd2(card);
    return false;
  }

  protected override fill(slot: Node, row: CardRow): void {
    this.fillWith(slot, { ...row, id: idOf(slot) });
  }

  protected override boxOf(thing: Node): Box<NodeName<S>> {
    const opener = this.#openers[thing.name];
    if (opener) {
      const does = () => this.#uncover(thing, opener);
      return { stays: true, does, ...(opener.by === 'hold' ? { hold: HELD_SECONDS } : { swipe: opener.by }) };
    }
    const line = this.#voiced[Number(/^place(\d+)$/.exec(thing.name)?.[1])];
    return line ? { stays: true, does: () => void this.tell(line) } : super.boxOf(thing);
  }
  override swipeReach = SLIDE_UNITS;

  #uncover(thing: Node, { after }: Opener): void {
    if (!after.every(id => this.named(`slot${id}`).active)) {
      this.refuse(thing, thing.worldPosition);
      return;
    }
    thing.active = false;
    for (const { id, covered } of this.rows as PlacingRow[])
      if (covered === thing.name) this.setShown(`place${id}`, true);
    this.tell(thing.name);
  }

  protected override wayTo(step: TipId): WayTo | undefined {
    const row = this.rowOf(Number(step));
    const cover = row?.covered ? this.dict.get(row.covered) : undefined;
    if (row && cover?.live && row.scene === this.curScene) {
      const { by } = this.#openers[cover.name]!;
      return { thing: cover, gesture: by };
    }
    const card = this.list.cards.find(one => (one.row as PlacingRow).kind === row?.kind);
    const place = row?.scene === this.curScene ? this.dict.get(`place${step}`) : undefined;
    return card && place?.active
      ? { thing: card.icon, gesture: 'carry', onto: place, done: row?.covered ? 1 : 0 }
      : undefined;
  }
}
