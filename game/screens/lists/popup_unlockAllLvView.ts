/*
 * Shows how many steps towards all levels are done and takes the next one on a tap. The tap goes
 * to stepTowardsAll in unlockPopup, which calls updateAllUnlockCount again after a step that isn't
 * the last. Everything shown is read afresh from gameData there, so this class keeps no count of
 * its own.
 */
import type { Click } from '../../../engine/widgets/index.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import { has, MyConstans } from '../../SdkConfig.ts';
import { unlockPopup } from './popup_unlockPopup.ts';

const HOURS = MyConstans.num_allUnlockLvAllTime / 3600;

/** For how long it is, too: nobody likes to find that out the next day. */
const offerOf = (steps: number) =>
  `${has('freeRewards') ? `打开${steps}把锁` : `看${steps}次视频`}，全部关卡畅玩${HOURS}小时`;

/** Opens all levels for a while, step by step. */
export class popup_unlockAllLvView extends unlockPopup {
  override start(): void {
    if (has('freeRewards')) this.write('lbStep', '开一把锁');
    this.updateAllUnlockCount();
  }

  override updateAllUnlockCount(): void {
    const { unlockCount } = ManageCtl.gameData.getUnlockAllInfo();
    const all = this.getAllUnlockCount();
    this.write('lbText', offerOf(all));
    this.write('lbAllUnloclNum', `${unlockCount}/${all}`);
    for (const [i, lock] of this.named('locks').children.entries()) {
      lock.active = i < all;
      // After two steps the locks at 0 and 1 are open and the others shut.
      lock.child('shut')!.active = i >= unlockCount;
      lock.child('open')!.active = i < unlockCount;
    }
    const bar = this.named('imgPro');
    bar.active = unlockCount > 0;
    // The bar keeps 5 units free at both ends: 3 of 5 steps on a track of 500 make 490 * 3 / 5 =
    // 294.
    bar.width = ((this.named('track').width - 10) * unlockCount) / all;
  }

  btnClick_unlockAllLv(click: Click): void {
    if (this.accepts(click, 0.3)) this.stepTowardsAll();
  }

  btnClick_close(click: Click): void {
    if (this.accepts(click)) this.gotoClose();
  }
}
