import type { Click } from '../../../engine/widgets/index.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import { blRuntime, ttAppName, ttRuntime } from '../../MyPlatform/runtimes.ts';
import { has } from '../../SdkConfig.ts';
import { baseCompont } from '../baseCompont.ts';

/** Leads to the gift for players who come in by the host's side bar. */
export class welfareLimitedBtn extends baseCompont {
  override onLoad(): void {
    super.onLoad();
    this.hear('getWelfareLimitedDone', this.#look);
    this.hear('loadServerDataDone', this.#look);
    this.hear('newDay', this.#look);
    this.#look();
  }

  #look(): void {
    const { gameData } = ManageCtl;
    this.node.active = ttRuntime()
      ? ttAppName() === 'Douyin' && !gameData.isGetFreeKey()
      : blRuntime() !== undefined && !gameData.isGetFreeUnlockW();
  }

  btnClick_showWelfareView(click: Click): void {
    if (!this.accepts(click, 0.3)) return;
    ManageCtl.myMsgCtl.emit(
      has('sideBarGiftEachDay') ? 'showPopup_welfareLimitedView_bl' : 'showPopup_welfareLimitedView',
    );
  }
}
