/*
 * Fills one row of the task list and handles its two buttons. The page calls updateInfo with a
 * task, and the row keeps it for later clicks. Collecting books the reward, then sends getTaskDone
 * with the row's own node, upon which the page slides the row out and either fills it with the
 * next task of that kind or destroys it.
 */
import type { Click } from '../../../engine/widgets/index.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import { MyConstans } from '../../SdkConfig.ts';
import { sendEventShuShu } from '../../services/statsCtl.ts';
import { baseCompont } from '../baseCompont.ts';
import { flyGold } from '../parts/common_goldNode.ts';
import type { ShownTask } from './waiting.ts';

const { propId, TaskKind } = MyConstans;
const GOLD = 1;

/** One task: how far it is, and the way there or what it brings. */
export class popup_taskItemNode extends baseCompont {
  /**
   * Set by updateInfo, which has to run before getTaskId or a click can read it.
   */
  #shown!: ShownTask;
  /** Collected: nothing more to be had here. */
  _getDoneFlag = false;

  getTaskId(): number {
    return this.#shown.id;
  }

  updateInfo(shown: ShownTask): void {
    this.#shown = shown;
    // The same row is used again for the next task. Without this reset its buttons would stay
    // dead.
    this._getDoneFlag = false;
    const { task, isDone } = shown;
    const isGold = task.RewardType === GOLD;
    // Capped, so that 12 levels passed for a target of 10 read 10/10 and the bar stays within its
    // track.
    const reached = Math.min(task.Target, this.#reached());
    this.write('lbName', task.Desc);
    this.write('lbGetCount', `${isGold ? '金币x' : '免费提示x'}${task.RewardNum}`);
    this.write('lbPro', `${reached}/${task.Target}`);
    this.named('iconGold').active = isGold;
    this.named('iconTip').active = !isGold;
    this.named('btnGet').active = isDone;
    this.named('btnGo').active = !isDone;
    const bar = this.named('imgPro');
    bar.active = reached > 0;
    // At least twice as wide as high. With a track of 286 and a bar 26 high, 3 of 10 gives 82.8,
    // while 1 of 10 would give 27.6 and becomes 52. Because of this minimum the bar is hidden at
    // zero.
    bar.width = Math.max(bar.height * 2, ((this.named('track').width - 10) * reached) / task.Target);
  }

  #reached(): number {
    const { gameData } = ManageCtl;
    if (this.#shown.kind === TaskKind.mainLv) return gameData.getMainPassLvCount();
    // Kinds without a counter know only done or not, which becomes 1 or 0.
    return this.#shown.kind === TaskKind.build ? gameData.getBuildDoneCount() : Number(this.#shown.isDone);
  }

  /** To where the task is worked on. A page takes this one's place. */
  btnClick_Go(click: Click): void {
    if (!this.accepts(click) || this._getDoneFlag) return;
    const { gameData, myMsgCtl } = ManageCtl;
    const { kind } = this.#shown;
    if (kind === TaskKind.inGame) myMsgCtl.emit('showPopup_welfareLimitedView');
    else if (kind === TaskKind.build) myMsgCtl.emit('showBuildView');
    else {
      gameData.setCurModeId(1);
      gameData.setCurLevelId(1);
      myMsgCtl.emit('showLevelView', { modeId: 1 });
    }
  }

  btnClick_get(click: Click): void {
    if (!this.accepts(click) || this._getDoneFlag) return;
    const { gameData, myMsgCtl } = ManageCtl;
    const { id, kind, task } = this.#shown;
    // Set before anything is booked, so a second tap while the row slides away does nothing.
    this._getDoneFlag = true;
    gameData.catchUpAll(); // the other tab may have taken it
    if (!gameData.checkTaskIsGetAwardDone(kind, id)) {
      gameData.getTaskAward(kind, id);
      if (task.RewardType === GOLD) {
        gameData.addGold(task.RewardNum);
        flyGold(task.RewardNum);
      } else gameData.addPropById(propId.tip, task.RewardNum);
      this.toast(`恭喜获得${task.RewardType === GOLD ? '金币x' : '免费提示x'}${task.RewardNum}`);
      sendEventShuShu('Task_State', { states: 'collect', taskid: id });
    }
    // Sent even when the reward was already taken elsewhere, as the row has to make way all the
    // same.
    myMsgCtl.emit('getTaskDone', this.node, kind);
  }
}
