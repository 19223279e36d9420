import { clock } from '../../../engine/clock.ts';
import { Button, type Click } from '../../../engine/widgets/index.ts';
import { getAllUnlockCount } from '../../data/allLevels.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import { MyConstans } from '../../SdkConfig.ts';
import { changeSecondToClock } from '../../services/MyTool.ts';
import { baseCompont } from '../baseCompont.ts';

const { num_allUnlockLvAllTime: ALL, num_freeUnlockLvAllTime: FREE, num_inviteUnlockLvMaxTime: INVITED } = MyConstans;
/** However much a player collects, no more is left to him. */
const LONGEST = ALL + FREE + INVITED;

const secondsSince = (startedAt: number) => (clock.now() - startedAt) / 1000;

/** The buttons that open all levels for a while. Meanwhile they count down. */
export class levelView_unlockAllNode extends baseCompont {
  /** One function, so that it can be stopped. */
  readonly unlockAllLvTimeCallback = (): void => this.#tick();

  override onLoad(): void {
    super.onLoad();
    this.hear('unlockAllLvDone', this.updateAllUnlockCount);
    this.updateAllUnlockCount();
  }

  btnClick_unlockAllLv(click: Click): void {
    if (this.accepts(click)) ManageCtl.myMsgCtl.emit('showPopup_unlockAllLvView');
  }

  /** Looks whether all levels are open, and for how long. */
  updateAllUnlockCount(): void {
    const { gameData, myMsgCtl } = ManageCtl;
    const { unlockCount, unlockTime } = gameData.getUnlockAllInfo();
    if (unlockCount > getAllUnlockCount()) {
      gameData.addUnlockAllCount(1); // takes off what is too much
      myMsgCtl.emit('unlockAllLvDone');
      return; // which has led here again
    }
    const { all, free } = this.#left();
    if (unlockTime !== -1) console.info('## diffSecond: ', Math.min(LONGEST, all));
    else if (gameData.getFreeUnlockLvTime() !== -1) console.info('## freeUnlockLvTime diffSecond: ', free);
    if (gameData.getFreeUnlockLvTime() !== -1 && free <= 0) gameData.setFreeUnlockLvTime(-1);
    this.cancel(this.unlockAllLvTimeCallback);
    this.every(1, this.unlockAllLvTimeCallback);
    this.unlockAllLvTimeCallback();
  }

  /**
   * Seconds of the period that the player has earned, and of the one
   * that he was given. One that is over takes nothing from the other.
   */
  #left(): { readonly all: number; readonly free: number } {
    const { gameData } = ManageCtl;
    const { unlockTime } = gameData.getUnlockAllInfo();
    const freeSince = gameData.getFreeUnlockLvTime();
    return {
      all: unlockTime === -1 ? 0 : Math.max(0, ALL - secondsSince(unlockTime)),
      free: freeSince === -1 ? 0 : Math.min(FREE, Math.max(0, FREE - secondsSince(freeSince))),
    };
  }

  #tick(): void {
    const { all, free } = this.#left();
    const seconds = Math.min(LONGEST, all + free);
    if (all > 0 && all + free > LONGEST) {
      ManageCtl.gameData.resetUnlockTime(clock.now() + (LONGEST - free - ALL) * 1000);
    }
    if (seconds <= 0) this.#end();
    this.#show(seconds);
  }

  /** A finished period begins anew; what the player has collected during free play stays. */
  #end(): void {
    this.cancel(this.unlockAllLvTimeCallback);
    const { gameData } = ManageCtl;
    if (gameData.getUnlockAllInfo().unlockTime !== -1) gameData.resetUnlockAllInfo();
  }

  #show(seconds: number): void {
    const isPeriod = seconds > 0;
    for (const number of ['', '2']) {
      this.named(`btnUnlockAllLvBg${number}`).get(Button)!.interactable = !isPeriod;
      this.named(`lbUnlockAll${number}`).active = !isPeriod;
      this.named(`lbUnlockAllNode${number}`).active = isPeriod;
      this.write(`lbUnlockAllTime${number}`, changeSecondToClock(seconds, true));
    }
  }
}
