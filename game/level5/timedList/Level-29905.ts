import { changeScenery, followLine } from '../../stagecraft/cues.ts';
import { TimedListLevelBase } from '../../stagecraft/TimedListLevelBase.ts';
import type scene from './Level-29905.scene.ts';

/** Fifteen heads, and as many bodies that say who they are. */
export default class Level29905 extends TimedListLevelBase<typeof scene> {
  override isRandomList = true;

  override onAssetLoadedAllFinishHandle() {
    super.onAssetLoadedAllFinishHandle();
    this.tell('start');
  }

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
