/*
 * Opens one closed level with a key or, where there is none, with a video, and offers the way to
 * all levels besides. Keys are the sum of two stocks in gameData, free unlocks and the unlock
 * prop, and that sum decides which button is shown and what a tap does. The opening and the steps
 * towards all levels are done by unlockPopup.
 */
import type { Click } from '../../../engine/widgets/index.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import { has, MODE_BY_VIDEOS, MyConstans } from '../../SdkConfig.ts';
import { upTo } from '../../services/MyTool.ts';
import { type ClosedLevel, unlockPopup } from './popup_unlockPopup.ts';

/** A closed level was tapped: a key opens it, or a video. */
export class popup_unlockLvView extends unlockPopup {
  initData(level: ClosedLevel): void {
    this.showLevel(level);
    this.updateAllUnlockCount();
    this.closeUp(); // not everywhere there is a way to all levels
  }

  override start(): void {
    this.updateFreeUnlockLvCount();
  }

  #keys(): number {
    const { gameData } = ManageCtl;
    return gameData.getFreeUnlockCount() + gameData.getPropCountById(MyConstans.propId.unlock);
  }

  updateFreeUnlockLvCount(): void {
    const keys = this.#keys();
    // These two conditions exclude each other, as the buttons lie in the same place.
    this.named('propUnlockNode').active = keys > 0;
    this.named('unlockVidepNode').active = keys <= 0;
    this.write('lbUnlockCount', upTo(99, keys));
  }

  override updateAllUnlockCount(): void {
    const { unlockCount } = ManageCtl.gameData.getUnlockAllInfo();
    const all = this.getAllUnlockCount();
    this.write('lbAllUnloclNum', `(${unlockCount}/${all})`);
    // Goes away when all steps are done, and where levels open one by one or belong to the mode by
    // videos.
    this.named('btnUnlockAll').active =
      unlockCount < all && !has('opensOneByOne') && this._curModeId !== MODE_BY_VIDEOS;
  }

  btnClick_unlockLv(click: Click): void {
    if (!this.accepts(click) || !this.canPlay()) return;
    // Both buttons end up here, so the stock is counted again at the tap.
    if (this.#keys() > 0) {
      this.#spendKey();
      this.openLevel();
      return;
    }
    ManageCtl.playVideo(() => {
      this.tell('reward_btn', { scene: 'unlocklevel' });
      // A popup that was closed during the video can't start the level any more, so the reward is
      // owed.
      if (!this.node.valid) return ManageCtl.payForLater('unlock');
      this.tell('Level_Unlock');
      this.openLevel();
    });
  }

  #spendKey(): void {
    const { gameData } = ManageCtl;
    const { unlock } = MyConstans.propId;
    // Props go first. With none left, a positive sum means that there is a free unlock to take, so
    // this must only run after #keys() was found above zero.
    if (gameData.getPropCountById(unlock) > 0) gameData.addPropById(unlock, -1);
    else gameData.addFreeUnlockCount(-1);
  }

  btnClick_unlockAllLv(click: Click): void {
    if (this.accepts(click, 0.3)) this.stepTowardsAll();
  }

  btnClick_close(click: Click): void {
    if (this.accepts(click)) this.gotoClose();
  }
}
