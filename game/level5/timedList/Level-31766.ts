import { changeScenery, followLine } from '../../stagecraft/cues.ts';
import type { ItemCard } from '../../stagecraft/ItemList.ts';
import { isAt } from '../../stagecraft/shapes.ts';
import { type CardRow, TimedListLevelBase } from '../../stagecraft/TimedListLevelBase.ts';
import type scene from './Level-31766.scene.ts';

const DOORS = [1, 2, 3] as const;
type Door = (typeof DOORS)[number];

/** Three doors to open with a tap, and whoever lives behind them wants something. Anywhere in his room will do. */
export default class Level31766 extends TimedListLevelBase<typeof scene> {
  override isRandomList = true;
  protected override readonly boxes = {
    door1: { tap: 30, does: () => this.#open(1) },
    door2: { tap: 30, does: () => this.#open(2) },
    door3: { tap: 30, does: () => this.#open(3) },
  } as const;

  override onAssetLoadedAllFinishHandle() {
    super.onAssetLoadedAllFinishHandle();
    this.tell('start', 'start_2');
  }

  #open(door: Door) {
    this.show(`room${door}`);
    this.tell(`open${door}`);
  }

  #roomOf({ row }: ItemCard<CardRow>): Door {
    return (row as CardRow & { readonly room: Door }).room;
  }

  protected override slotUnder(card: ItemCard<CardRow>) {
    const room = this.at(`room${this.#roomOf(card)}`);
    const slot = this.at(`slot${card.row.id}` as 'slot1');
    return room.live && !slot.active && isAt(card.icon.worldPosition, room) ? slot : undefined;
  }

  /** Over a closed door nothing is lost. */
  protected override touchEnd2(card: ItemCard<CardRow>): boolean {
    const isOpen = DOORS.some(
      door => this.at(`room${door}`).live && isAt(card.icon.worldPosition, this.at(`room${door}`)),
    );
    if (isOpen) return super.touchEnd2(card);
    this.tell('closed');
    return false;
  }

  protected override cryAction(): undefined {}

  protected override async checkWin() {
    if (this.slots.some(slot => !slot.active)) return;
    this.state = 'over';
    await this.wait(2);
    for (const line of ['win', 'win_2'] as const) {
      changeScenery(this.dict, line);
      followLine(this.dict, line);
      await this.tellFor(line);
    }
    this.suc();
  }
}
