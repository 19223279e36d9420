import { Sprite } from '../../../engine/sprite.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import { has } from '../../SdkConfig.ts';
import { loadImg } from '../../services/MyTool.ts';
import { sideBarPopup } from './sideBarPopup.ts';

/** A free level a day. The player leaves and comes back by the side bar himself. */
export class popup_inGameKsView extends sideBarPopup {
  protected readonly entryKey = 'belox_canGetWelfareLimited_ks';
  protected readonly entryEvent = 'canGetWelfareLimited_ks';

  override start(): void {
    super.start();
    const edition = has('sideBarOfRimek') ? 'rimek' : 'sunoba';
    loadImg(`/ingame/bg_img_${edition}`, this.named('imgIcon').get(Sprite)!);
  }

  protected give(): void {
    const { gameData, myMsgCtl } = ManageCtl;
    if (gameData.setGetFreeUnlockInGameKs()) {
      gameData.addFreeUnlockCount(1);
      this.toast('恭喜获得免费解锁关卡次数+1', 2);
    }
    myMsgCtl.emit('getInGameKsDone');
  }

  protected go(): void {
    this.close();
  }
}
