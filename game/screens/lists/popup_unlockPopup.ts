/*
 * Holds what the unlocking popups share: showing a closed level, opening it, and counting steps
 * towards all levels. showLevel has to come before openLevel, because it stores the ids that
 * openLevel unlocks and plays. For all levels, stepTowardsAll plays the video and #count books the
 * result, then either closes the popup or has the subclass redraw its progress. A reward that
 * arrives after the popup is gone is handed to payForLater.
 */
import { Sprite } from '../../../engine/sprite.ts';
import { getAllUnlockCount } from '../../data/allLevels.ts';
import { myJsonCtl } from '../../data/myJsonCtl.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import { has } from '../../SdkConfig.ts';
import { loadImg } from '../../services/MyTool.ts';
import { levelPopup } from '../levelPopup.ts';
import { MyLoadSubAssetsCtl } from '../start/MyLoadSubAssetsCtl.ts';
import { playLevel } from './levelView_play.ts';

export interface ClosedLevel {
  /**
   * Without it, the popup's current mode counts.
   */
  readonly modeId?: number;
  readonly devLv: number;
  readonly levelId: number;
}

/** A popup that opens what is still closed: one level, or all of them step by step. */
export abstract class unlockPopup extends levelPopup {
  /**
   * Both stay -1 until showLevel has run.
   */
  _devLv = -1;
  _levelId = -1;

  gotoClose(): void {
    this.close();
  }

  // ---- one level -----------------------------------------------------------------------------------

  protected async showLevel({ modeId = this._curModeId, devLv, levelId }: ClosedLevel): Promise<void> {
    // Set before the first await, so a quick tap already finds the right level.
    Object.assign(this, {
      _curModeId: modeId,
      _devLv: devLv,
      _levelId: levelId,
      _curDevId: devLv,
      _curLevelId: levelId,
    });
    loadImg(`/levelIcon/${devLv}`, this.named('imgLvIcon').get(Sprite)!);
    const level = ManageCtl.gameData.getLevelInfoByDevLv(devLv);
    this.write('lbLevelName', level?.Name);
    const kind = level && (await myJsonCtl.getJsonInfoByKey('type_config', level.levelType));
    // The kind comes from a table that may load after the popup has closed. An unknown level has
    // no kind, and undefined is written.
    if (this.node.valid) this.write('lbShortName', kind?.shortName);
  }

  /** Whether levels can start yet. */
  protected canPlay(): boolean {
    const isReady = MyLoadSubAssetsCtl.GetInstance().isLoadSubDone();
    if (!isReady) this.toast('关卡加载中，请稍后重试');
    return isReady;
  }

  protected openLevel(isHot = false): void {
    const { _curModeId: modeId, _devLv: devLv, _levelId: levelId } = this;
    // The level is unlocked before it is started, and the popup closes last.
    ManageCtl.gameData.unlockLvByDevLv(devLv);
    playLevel({ modeId, devLv, levelId, isHot, isPaid: true });
    this.toast('解锁成功');
    this.gotoClose();
  }

  // ---- all levels ----------------------------------------------------------------------------------

  getAllUnlockCount(): number {
    // The bare name means the imported function, not this method, so nothing calls itself.
    return getAllUnlockCount();
  }

  /** Shows how far the player is, where the popup tells that. */
  updateAllUnlockCount(): void {}

  /** Some hosts have videos that are worth two. */
  protected stepTowardsAll(): void {
    // With 4 of 5 steps done only 1 is missing, and multiton is off: a second step would have
    // nothing to count for.
    const missing = this.getAllUnlockCount() - ManageCtl.gameData.getUnlockAllInfo().unlockCount;
    // Runs when the video is over. The reward is reported in any case, but counted here only while
    // the popup lives.
    const step = (count: number) => {
      this.tell('reward_btn', { scene: 'unlockall' });
      if (this.node.valid) this.#count(count);
      else ManageCtl.payForLater('unlock');
    };
    if (!has('multipleRewards')) ManageCtl.playVideo(() => step(1));
    else
      ManageCtl.playVideoAgain(step, {
        multiton: missing > 1,
        multitonRewardMsg: ['多解锁1次'],
        multitonRewardTimes: 1,
      });
  }

  #count(steps: number): void {
    const { gameData, myMsgCtl } = ManageCtl;
    // A true result means that this step completed the set; the popup then closes before the
    // others hear of it.
    if (gameData.addUnlockAllCount(steps)) {
      this.toast('恭喜全部解锁');
      this.gotoClose();
      myMsgCtl.emit('unlockAllLvDone');
      return;
    }
    // Read after the new steps were added: 2 of 5 done leaves 3 to announce.
    const missing = this.getAllUnlockCount() - gameData.getUnlockAllInfo().unlockCount;
    this.toast(has('freeRewards') ? `再开${missing}把锁就全部解锁` : `再看${missing}次视频即可全部解锁`);
    this.updateAllUnlockCount();
  }
}
