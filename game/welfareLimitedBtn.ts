import type { Click } from '../engine/widgets/index.ts';
import { baseCompont } from './baseCompont.ts';
import { ManageCtl } from './ManageCtl.ts';
import { blRuntime, ttAppName, ttRuntime } from './MyPlatform/runtimes.ts';

/** Leads to the gift for players who come in by the host's side bar. */
export class welfareLimitedBtn extends baseCompont {
  /** Whether this one is meant for these hosts. */
  showInTT = true;
  showInBilibili = true;

  override onLoad(): void {
    super.onLoad();
    this.hear('getWelfareLimitedDone', this.#look);
    this.hear('loadServerDataDone', this.#look);
    this.#look();
  }

  #look(): void {
    const { gameData } = ManageCtl;
    if (ttRuntime()) {
      const isMeant = this.showInTT || !ManageCtl.isZJTD();
      this.node.active = isMeant && ttAppName() === 'Douyin' && !gameData.isGetFreeKey();
    } else {
      const isMeant = this.showInBilibili || !ManageCtl.isBilibili();
      this.node.active = isMeant && blRuntime() !== undefined && !gameData.isGetFreeUnlockW();
    }
  }

  btnClick_showWelfareView(click: Click): void {
    if (!this.accepts(click, 0.3)) return;
    ManageCtl.myMsgCtl.emit(
      ManageCtl.isBilibili() ? 'showPopup_welfareLimitedView_bl' : 'showPopup_welfareLimitedView',
    );
  }
}
