import { events } from '../../../engine/events.ts';
import { storage } from '../../../engine/storage.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import { blRuntime, ttRuntime } from '../../MyPlatform/runtimes.ts';
import { MyConstans } from '../../SdkConfig.ts';
import { sideBarPopup } from './sideBarPopup.ts';

/** A key to a level, once for good; on another host a free level a day. */
export class popup_welfareLimitedView extends sideBarPopup {
  protected readonly entryKey = 'belox_canGetWelfareLimited';
  protected readonly entryEvent = 'canGetWelfareLimited';

  protected give(): void {
    const { gameData, myMsgCtl } = ManageCtl;
    if (ttRuntime()) {
      if (gameData.setGetFreeKey()) {
        gameData.addPropById(MyConstans.propId.unlock, 1);
        this.toast('恭喜获得免费一把免费钥匙', 2);
        myMsgCtl.emit('unlockAllLvDone');
      }
    } else if (blRuntime() && gameData.setGetFreeUnlockW()) {
      gameData.addFreeUnlockCount(1);
      this.toast('恭喜获得免费解锁关卡次数+1', 2);
    }
    myMsgCtl.emit('getWelfareLimitedDone');
  }

  protected go(): void {
    const scene = 'sidebar';
    const fail = () => this.toast('请从侧边栏进入游戏', 2);
    const [tt, bl] = [ttRuntime(), blRuntime()];
    if (tt?.checkScene) {
      const arrived = () => {
        storage.setItem(this.entryKey, '1');
        events.emit(this.entryEvent);
      };
      const leave = () => tt.navigateToScene?.({ scene, success: arrived, fail: error => console.warn('##', error) });
      tt.checkScene({ scene, success: ({ isExist }) => (isExist ? leave() : fail()), fail });
    } else if (!tt && bl?.navigateToScene) bl.navigateToScene({ scene, fail });
    else fail();
  }
}
