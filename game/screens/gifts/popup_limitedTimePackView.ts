import type { Click } from '../../../engine/widgets/index.ts';
import { areAllOpen, giveSteps } from '../../data/allLevels.ts';
import { ServerTimeDate } from '../../data/ServerTimeDate.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import { sendEventShuShu } from '../../services/statsCtl.ts';
import { levelPopup } from '../levelPopup.ts';
import { packTimeLeft } from './limitedTimePackBtn.ts';

const STEPS = 2;
const HOURS = 8;

/** A pack a day. At midnight it is gone. */
export class popup_limitedTimePackView extends levelPopup {
  readonly #end = ServerTimeDate.GetInstance().getTomorrowMidnight();

  override start(): void {
    if (areAllOpen()) this.write('lbGift', `全部关卡再开${STEPS * HOURS}小时`);
    this.#tick();
    this.every(1, () => this.#tick());
  }

  #tick(): void {
    const { seconds, text } = packTimeLeft();
    this.write('lbLockTime', text);
    const isTomorrow = ServerTimeDate.GetInstance().getTomorrowMidnight() !== this.#end; // the game may have slept
    if (seconds <= 0 || isTomorrow) this.close();
  }

  btnClick_get(click: Click): void {
    if (!this.accepts(click)) return;
    const { gameData, myMsgCtl } = ManageCtl;
    gameData.checkResetDateDay(); // it may be tomorrow, and the other tab may have taken it
    if (!gameData.limitedTimePackIsGet()) {
      gameData.setLimitedTimePackGet();
      giveSteps(STEPS, { hours: HOURS, spareHours: HOURS, more: '全部关卡解锁进度', done: '全部关卡解锁' });
      sendEventShuShu('Pack_Collect', { packtype: 'limitedtime' });
      myMsgCtl.emit('getLimitedTimePackDone');
    }
    this.close();
  }

  btnClick_close(click: Click): void {
    if (this.accepts(click)) this.close();
  }
}
