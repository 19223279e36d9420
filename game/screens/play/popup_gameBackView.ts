/*
 * Runs the pause popup: each button handler first passes its click through accepts and does
 * nothing if that refuses. Going on, leaving and replaying close the popup, whereas settings and
 * sharing leave it standing. Leaving and replaying only send events, on myMsgCtl and levelEvents,
 * and others carry them out.
 */
import type { Click } from '../../../engine/widgets/index.ts';
import { levelEvents } from '../../common/levelEvents.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import { has } from '../../SdkConfig.ts';
import * as MyAdCtl from '../../services/MyAdCtl.ts';
import { levelPopup } from '../levelPopup.ts';

/** A break in a level: go on, start again, leave. */
export class popup_gameBackView extends levelPopup {
  override onLoad(): void {
    super.onLoad();
    if (has('bannerUnderPopups')) MyAdCtl.showBanner();
  }

  override onDestroy(): void {
    // Must test the same condition as onLoad, so that the banner is hidden exactly where it was
    // shown.
    if (has('bannerUnderPopups')) MyAdCtl.hideBanner();
    super.onDestroy();
  }

  override start(): void {
    this.named('btnShare').active = has('films');
    if (has('asksFriends')) this.write('lbShare', '求助好友');
  }

  /** Whoever looks over the settings stands where he does. */
  override update(): void {
    // Polled on every update, because the settings popup opens and closes without telling this
    // one.
    this.named('guest1').active = !ManageCtl.uiManage.live('popup_setView');
  }

  btnClick_set(click: Click): void {
    if (this.accepts(click)) ManageCtl.myMsgCtl.emit('showPopup_setView');
  }

  btnClick_close(click: Click): void {
    if (this.accepts(click)) this.close();
  }

  btnClick_close2(click: Click): void {
    if (!this.accepts(click)) return;
    const { gameData, myMsgCtl } = ManageCtl;
    // A plot level leads back to the list of its own plot, which needs the plot's id.
    if (gameData.isPlotLvFlag) myMsgCtl.emit('showLevelView', { showPlotLv: true, plotId: gameData.curPlotId });
    else myMsgCtl.emit('showLevelView');
    this.close();
  }

  btnClick_replay(click: Click): void {
    if (!this.accepts(click)) return;
    levelEvents.emit('onRestartBtn2');
    this.close();
  }

  btnClick_share(click: Click): void {
    if (!this.accepts(click)) return;
    ManageCtl.platform.instance.share(code => {
      if (code === 0) this.toast('分享成功');
    });
  }
}
