import { boxesMeet } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import { changeScenery, followLine } from '../../stagecraft/cues.ts';
import type { ItemCard } from '../../stagecraft/ItemList.ts';
import { isAt } from '../../stagecraft/shapes.ts';
import { type CardRow, TimedListLevelBase } from '../../stagecraft/TimedListLevelBase.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import type scene from './Level-31766.scene.ts';

const DOORS = [1, 2, 3] as const;
type Door = (typeof DOORS)[number];
/** Somebody has waited for both. */
const PAIRS = [
  [4, 6],
  [7, 9],
  [10, 13],
] as const;

/** Three doors to open, and whoever lives behind them wants things, each where its shadow is. */
export default class Level31766 extends TimedListLevelBase<typeof scene> {
  override isRandomList = true;
  protected override readonly boxes = {
    door1: { tap: 500, does: () => this.#open(1) },
    door2: { tap: 500, does: () => this.#open(2) },
    door3: { tap: 500, does: () => this.#open(3) },
  } as const;

  override onAssetLoadedAllFinishHandle() {
    super.onAssetLoadedAllFinishHandle();
    this.tell('start', 'start_2', 'start_3');
  }

  #open(door: Door) {
    this.show(`room${door}`);
    this.tell(`open${door}`);
  }

  #doorOf(id: number) {
    return (this.row(id) as CardRow & { readonly door: Door }).door;
  }

  /** Whoever waits for it is still behind this door. */
  #doorBefore(id: number) {
    const door = this.#doorOf(id);
    return this.at(`door${door}`).live ? this.at(`door${door}`) : undefined;
  }

  protected override wayTo(step: TipId): WayTo | undefined {
    const [way, door] = [super.wayTo(step), this.#doorBefore(Number(step))];
    return door ? { thing: door, gesture: 'tap', before: 1 } : way;
  }

  protected override slotUnder({ icon, row }: ItemCard<CardRow>) {
    const slot = this.at(`slot${row.id}` as 'slot1');
    return !slot.active && !this.#doorBefore(row.id) && boxesMeet(icon.worldBox(), slot.worldBox()) ? slot : undefined;
  }

  protected override fill(slot: Node, row: CardRow) {
    this.setShown(`trace${row.id}`, false);
    super.fill(slot, row);
  }

  /** Nobody has opened this door: that costs nothing. */
  protected override touchEnd2(card: ItemCard<CardRow>) {
    if (!this.#under('door', card)) return super.touchEnd2(card);
    this.playClickSound();
    this.tell('closed');
    return false;
  }

  protected override misplaced(card: ItemCard<CardRow>) {
    super.misplaced(card);
    const room = this.#under('room', card);
    if (this.isDecided || !room) return;
    const own = `no${room}_${card.row.id}`;
    this.tell(room === this.#doorOf(card.row.id) ? 'near' : this.table.lines?.[own] ? own : `no${room}`);
  }
  #under(name: 'door' | 'room', { icon }: ItemCard<CardRow>): Door | undefined {
    return DOORS.find(door => this.at(`${name}${door}`).live && isAt(icon.worldPosition, this.at(`${name}${door}`)));
  }

  protected override playTipsAudio(id: number) {
    const other = PAIRS.find(pair => pair.some(one => one === id))?.find(one => one !== id);
    if (!other || this.at(`slot${other}`).active) super.playTipsAudio(id);
  }

  protected override cryAction(): undefined {}

  protected override async ending() {
    await this.wait(2);
    for (const line of ['win', 'win_2', 'win_3'] as const) {
      changeScenery(this.dict, line);
      followLine(this.dict, line);
      await this.tellFor(line);
    }
  }
}
