/*
 * Leads to a pop-up with a gift and keeps the mark awardNaode in step with whether that gift was
 * taken. The button stays hidden until the host answers that its side bar is available; the two
 * events refresh the mark only, not the button.
 */
import type { Click } from '../../../engine/widgets/index.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import { runtime } from '../../MyPlatform/runtimes.ts';
import { has } from '../../SdkConfig.ts';
import { hostGiftBtn } from './hostGiftBtn.ts';

/** Leads to the gift for players who come in by the side bar. */
export class common_inGameBtnKS extends hostGiftBtn {
  override onLoad(): void {
    super.onLoad();
    this.hear('getInGameKsDone', this.onGetInGameKsDone);
    this.hear('newDay', this.onGetInGameKsDone);
  }

  protected look(): void {
    this.onGetInGameKsDone();
    if (!has('sideBarButton')) return;
    runtime('ks')?.checkSliderBarIsAvailable?.({
      success: answer => {
        console.info('## checkSliderBarIsAvailable 成功: ', JSON.stringify(answer));
        this.offer();
      },
      fail: error => console.warn('## checkSliderBarIsAvailable 失败: ', error),
    });
  }

  onGetInGameKsDone(): void {
    this.named('awardNaode').active = !ManageCtl.gameData.isGetFreeUnlockInGameKs();
  }

  btnClick_inGame(click: Click): void {
    if (!this.accepts(click, 0.3)) return;
    // The mark doubles as the state: a tap opens the pop-up only while it is active.
    if (this.named('awardNaode').active) ManageCtl.myMsgCtl.emit('showPopup_inGameKSView');
    else this.toast('今天的奖励已领取，请明天再尝试');
  }
}
