import { changeScenery, followLine } from '../../stagecraft/cues.ts';
import type { ItemCard } from '../../stagecraft/ItemList.ts';
import { isAt } from '../../stagecraft/shapes.ts';
import { type CardRow, TimedListLevelBase } from '../../stagecraft/TimedListLevelBase.ts';
import type scene from './Level-29905.scene.ts';

const FAMOUS = [1, 2, 3, 4, 5, 6] as const;

/** Fifteen heads, and as many bodies that say who they are. A wrong head on one of the famous six is told in the end. */
export default class Level29905 extends TimedListLevelBase<typeof scene> {
  override isRandomList = true;

  override onAssetLoadedAllFinishHandle() {
    super.onAssetLoadedAllFinishHandle();
    this.tell('start');
  }

  protected override misplaced({ icon, row }: ItemCard<CardRow>) {
    const waits = (id: (typeof FAMOUS)[number]) => id !== row.id && !this.at(`slot${id}`).active;
    const wrong = FAMOUS.find(id => waits(id) && isAt(icon.worldPosition, this.at(`place${id}`)));
    if (wrong) this.missed(this.allInfoArr.find(({ id }) => id === wrong)!.tips);
  }

  protected override async checkWin() {
    if (this.slots.some(slot => !slot.active)) return;
    this.state = 'over';
    await this.wait(2);
    if (this.isLostInTheEnd) return this.lose();
    for (const line of ['win', 'win_2'] as const) {
      changeScenery(this.dict, line);
      followLine(this.dict, line);
      await this.tellFor(line);
    }
    this.suc();
  }
}
