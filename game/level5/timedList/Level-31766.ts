/*
 * Opens rooms by a tap on their doors and answers each card that is let go. The base class handles
 * the cards and turns to the overrides here for where a card belongs, how its place is filled and
 * what a wrong drop earns. Doors, rooms, traces and slots are found by names built from numbers,
 * which have to match the scene.
 */
import type { Node } from '../../../engine/node.ts';
import { changeScenery, followLine } from '../../stagecraft/cues.ts';
import { isAt } from '../../stagecraft/shapes.ts';
import { type CardRow, TimedListLevelBase } from '../../stagecraft/TimedListLevelBase.ts';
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

  /** Whoever waits for it is still behind a door. */
  protected override usesOf({ id }: CardRow) {
    const behind = [`door${this.#doorOf(id)}`] as const;
    return [{ id, onto: `trace${id}` as never, behind }];
  }

  protected override fill(slot: Node, row: CardRow) {
    // The trace lies in the same spot as the slot and would show behind the ware.
    this.setShown(`trace${row.id}`, false);
    super.fill(slot, row);
  }

  protected override misplaced(card: Node) {
    if (this.#under('door', card)) return void this.tell('closed'); // that costs nothing
    super.misplaced(card);
    const room = this.#under('room', card);
    // The mistake just counted may have decided the level, and then no remark should follow.
    if (this.isDecided || !room) return;
    const own = `no${room}_${this.pieceOf(card)!.id}`;
    // The right room says `near`. Otherwise a line for this very card goes first: the comb, card
    // 2, gets `no1_2` from the princess, but plain `no2` from the tiger.
    this.tell(room === this.#doorOf(this.pieceOf(card)!.id) ? 'near' : this.table.lines?.[own] ? own : `no${room}`);
  }
  #under(name: 'door' | 'room', card: Node): Door | undefined {
    return DOORS.find(door => this.at(`${name}${door}`).live && isAt(card.worldPosition, this.at(`${name}${door}`)));
  }

  protected override playTipsAudio(id: number) {
    // The first of a pair stays silent: card 4 says nothing while slot 6 is empty, and card 6
    // speaks once slot 4 is filled.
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
