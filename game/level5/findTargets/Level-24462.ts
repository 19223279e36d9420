import type { Node } from '../../../engine/node.ts';
import { changeScenery, followLine } from '../../stagecraft/cues.ts';
import type { ItemCard } from '../../stagecraft/ItemList.ts';
import { type CardRow, TimedListLevelBase } from '../../stagecraft/TimedListLevelBase.ts';
import type scene from './Level-24462.scene.ts';

const BRICKLAYER = 10;
/** From one trail to the next. */
const TRAIL = 78;

/**
 * Whoever is laid on his own trail walks it once more in his colour. Nobody thinks of the bricklayer before the others are found.
 */
export default class Level24462 extends TimedListLevelBase<typeof scene> {
  override isRandomList = true;

  override onAssetLoadedAllFinishHandle() {
    super.onAssetLoadedAllFinishHandle();
    this.tell('start');
  }

  protected override initScrollViewList() {
    return super.initScrollViewList().filter(({ id }) => id !== BRICKLAYER);
  }

  /** Anywhere on a trail. */
  protected override slotUnder({ icon, row }: ItemCard<CardRow>) {
    const slot = this.at(`slot${row.id}` as 'slot1');
    return !slot.active && Math.abs(icon.worldPosition.y - slot.worldPosition.y) < TRAIL / 2 ? slot : undefined;
  }

  protected override fill(slot: Node, row: CardRow) {
    super.fill(slot, row);
    changeScenery(this.dict, `${row.id}`);
    const missing = this.slots.filter(one => !one.active);
    if (missing.length === 1) this.#suspectHim();
  }

  async #suspectHim() {
    await this.tell('last');
    this.list.add(this.rows.find(({ id }) => id === BRICKLAYER)!);
  }

  protected override async checkWin() {
    if (this.slots.some(slot => !slot.active)) return;
    this.state = 'over';
    await this.tellFor(`cfg${BRICKLAYER}`);
    followLine(this.dict, 'win');
    await this.tellFor('win');
    this.suc();
  }
}
