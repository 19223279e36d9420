/*
 * Shows one closed level and opens it after a video, with the level's data and the opening itself
 * left to unlockPopup.
 */
import type { Click } from '../../../engine/widgets/index.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import { type ClosedLevel, unlockPopup } from './popup_unlockPopup.ts';

/** Offers a level that is still closed, wherever in the game it stands. */
export class popup_hotView extends unlockPopup {
  initData(level: ClosedLevel): void {
    this.showLevel(level);
  }

  btnClick_unlockLv(click: Click): void {
    if (!this.accepts(click) || !this.canPlay()) return;
    ManageCtl.playVideo(() => {
      this.tell('reward_btn', { scene: 'unlocklevel2' });
      // The popup may be gone when the video ends; the reward is then noted as owed.
      if (!this.node.valid) return ManageCtl.payForLater('unlock');
      this.tell('Level_Unlock');
      this.openLevel(true);
    });
  }

  btnClick_close(click: Click): void {
    if (this.accepts(click)) this.gotoClose();
  }
}
