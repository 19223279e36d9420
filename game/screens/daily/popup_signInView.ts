/*
 * Shows the sign-in gifts and hands out the one of today. A look at the clock each second notices
 * a new date, has gameData check its day and redraws. Collecting reads the state afresh, marks the
 * day, gives the gift and redraws as well. Both paths end in initData2, which derives all slots
 * and buttons from getSignInInfo, so no state of a slot is kept here.
 */
import { Label } from '../../../engine/label.ts';
import type { Click } from '../../../engine/widgets/index.ts';
import { giveHours } from '../../data/allLevels.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import { MyConstans } from '../../SdkConfig.ts';
import { getDate } from '../../services/MyTool.ts';
import { sendEventShuShu } from '../../services/statsCtl.ts';
import { giftCodes } from '../gifts/popup_exchangeView.ts';
import { levelPopup } from '../levelPopup.ts';

const { propId, signInList } = MyConstans;
const LAST_DAY = 7;
/** The last day opens all levels for longer. */
const hoursOf = (day: number) => signInList[day]!.count * (day === LAST_DAY ? 24 : 6);

/** A gift a day. Who stays away for a while goes on where he was. */
export class popup_signInView extends levelPopup {
  /** The slot of today. */
  _signInIndex = 1;
  /**
   * The date last drawn. It starts at 0, which differs from a real date, so the first look at the
   * clock fills the slots.
   */
  #today = 0;

  override onLoad(): void {
    super.onLoad();
    this.named('btnExchange').active = giftCodes().length > 0;
    this.closeUp();
  }

  override start(): void {
    this.#lookAtClock();
    this.every(1, () => this.#lookAtClock());
  }

  /** At midnight the next gift is there. */
  #lookAtClock(): void {
    if (getDate() === this.#today) return;
    this.#today = getDate();
    // Must come before initData2, which would otherwise draw the sign-in state of the day before.
    ManageCtl.gameData.checkDayData();
    this.initData2();
  }

  initData2(): void {
    const { done, index } = ManageCtl.gameData.getSignInInfo();
    this._signInIndex = index;
    for (const [i, slot] of this.named('signInNode').children.entries()) {
      const day = i + 1;
      const gift = signInList[day]!;
      // With index 3 and done 0, days 1 and 2 are signed and day 3 is now. With done 1, days 1 to
      // 3 are signed and no slot is now.
      const isSigned = day < index || (day === index && done === 1);
      const isNow = day === index && !isSigned;
      const shown: Readonly<Record<string, boolean>> = {
        iconKey: gift.propId === propId.unlock,
        iconTip: gift.propId === propId.tip,
        iconTime: gift.propId === 'unlockTime' && day !== LAST_DAY,
        iconLast: gift.propId === 'unlockTime' && day === LAST_DAY,
        imgLockNode: isSigned,
        imgDoneNode: isSigned,
        nowNode: isNow,
        nowTag: isNow,
      };
      for (const [name, isShown] of Object.entries(shown)) slot.child(name)!.active = isShown;
      // Time gifts show hours, others a number of pieces: a count of 2 reads 12 hours on an
      // ordinary day, 48 on the last, and x2 for a prop.
      slot.child('lbCount')!.get(Label)!.text =
        gift.propId === 'unlockTime' ? `全开\n${hoursOf(day)}小时` : `x${gift.count}`;
    }
    this.named('btnGet').active = done !== 1;
    this.named('btnGetDone').active = done === 1;
  }

  btnClick_get(click: Click): void {
    if (!this.accepts(click)) return;
    const { gameData, myMsgCtl } = ManageCtl;
    gameData.checkDayData(); // the other tab may have signed
    // The index is read before setSignInDone, so gift and statistics speak of the same day
    // whatever that call changes.
    const { done, index } = gameData.getSignInInfo();
    if (done !== 1) {
      gameData.setSignInDone();
      this.#give(index);
      sendEventShuShu('Daily_Sign', { days: index });
      myMsgCtl.emit('signInDone');
    }
    // Runs even if nothing was given, so that a day signed elsewhere turns the button to its
    // "done" twin.
    this.initData2();
  }

  #give(day: number): void {
    const gift = signInList[day]!;
    // Time is not a prop that can be counted: it goes through giveHours and returns before the
    // toast about pieces.
    if (gift.propId === 'unlockTime') {
      giveHours(hoursOf(day));
      return;
    }
    ManageCtl.gameData.addPropById(gift.propId, gift.count);
    this.toast(`恭喜获得${gift.propId === propId.unlock ? '解锁道具' : '免费提示'}x${gift.count}`, 2);
  }

  btnClick_getDone(click: Click): void {
    if (this.accepts(click)) this.toast('已领取，请明天再来');
  }

  btnClick_exchange(click: Click): void {
    if (this.accepts(click)) ManageCtl.myMsgCtl.emit('showPopup_exchangeView');
  }

  btnClick_close(click: Click): void {
    if (this.accepts(click)) this.close();
  }
}
