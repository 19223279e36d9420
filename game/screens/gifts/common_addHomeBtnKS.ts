import { clock } from '../../../engine/clock.ts';
import type { Click } from '../../../engine/widgets/index.ts';
import { areAllOpen } from '../../data/allLevels.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import { runtime } from '../../MyPlatform/runtimes.ts';
import { MyConstans } from '../../SdkConfig.ts';
import { hostGiftBtn } from './hostGiftBtn.ts';

const HOUR_MS = 3600_000;
const GIVEN = `${MyConstans.projectName}_addHome`;

/** Puts the game on the desktop of the phone. All levels are open for an hour the first time. */
export class common_addHomeBtnKS extends hostGiftBtn {
  protected look(): void {
    this.onaddHomeDone();
    const ks = runtime('ks');
    if (ks && !ks.addShortcut) console.info('## !sdk.addShortcut');
    if (!ks?.addShortcut) return;
    ks.checkShortcut?.({
      success: answer => {
        console.info('## 添加桌面 是否已添加快捷方式', answer);
        this.offer(answer.installed === false);
      },
      fail: () => this.offer(), // it may work all the same
    });
  }

  onaddHomeDone(): void {
    this.named('addHomeAwardNaode').active = !ManageCtl.gameData.getFlagData(GIVEN);
  }

  /** The reward is the player's for his wish, whatever comes of it. */
  btnClick_addHome(click: Click): void {
    if (!this.accepts(click, 0.3)) return;
    const isGiven = ManageCtl.gameData.getFlagData(GIVEN) !== undefined;
    if (!isGiven) this.#give();
    runtime('ks')?.addShortcut?.({
      success: () => isGiven && this.toast('添加桌面成功'),
      fail: error => this.failed('添加桌面失败', error),
    });
  }

  #give(): void {
    const { gameData, myMsgCtl } = ManageCtl;
    gameData.setFlagData(GIVEN, {});
    if (areAllOpen()) gameData.addUnlockAllTime(HOUR_MS);
    else {
      gameData.setFreeUnlockLvTime(clock.now());
      myMsgCtl.emit('unlockAllLvDone');
      this.toast('恭喜获得畅玩1小时', 2);
    }
    this.onaddHomeDone();
  }
}
