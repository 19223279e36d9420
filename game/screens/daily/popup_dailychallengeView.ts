/*
 * Shows today's leaf of the calendar with the month's wins, hands out what those wins have earned,
 * and starts the level of the day. The clock drives the display: a look at the start and one each
 * second, and a new date rewrites the leaf, then the bar, and pays awards on the way. The play
 * buttons share one path, which prepares the game's state, shows the game view and closes this
 * popup. Wins and awards taken are kept in ManageCtl.gameData, while the popup itself holds the
 * date.
 */
import { clock } from '../../../engine/clock.ts';
import type { Click } from '../../../engine/widgets/index.ts';
import { areAllOpen, giveHours } from '../../data/allLevels.ts';
import { myJsonCtl } from '../../data/myJsonCtl.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import { MyConstans } from '../../SdkConfig.ts';
import { baseCompont } from '../baseCompont.ts';
import { showViewAnimation } from '../parts/MyAnimationTool.ts';
import { CHALLENGE_AWARDS, dueAwards } from './waiting.ts';

const CHALLENGE_MODE = -2;
const BAR_WIDTH = 396;
/** Wins that fill the bar: the last one that brings something. */
const MOST_WINS = 28;

/** One level a day, the same for everybody. */
export class popup_dailychallengeView extends baseCompont {
  /**
   * Month and day start at 0, which no date has, so the first look at the clock finds a change and
   * fills the labels.
   */
  _year = 0;
  /** 1 to 12. */
  _month = 0;
  _day = 0;
  /** The days of this month. */
  _allDay = 30;

  override onEnable(): void {
    showViewAnimation(this.named('bg'));
  }

  override start(): void {
    this.#lookAtClock();
    // The look before this one fills the leaf at once; the timer alone would leave it empty for a
    // second.
    this.every(1, () => this.#lookAtClock());
  }

  /** At midnight the leaf turns. */
  #lookAtClock(): void {
    const now = new Date(clock.now());
    const [year, month, day] = [now.getFullYear(), now.getMonth() + 1, now.getDate()];
    if (day === this._day && month === this._month && year === this._year) return;
    // The month here counts from 1 and Date counts from 0, so day 0 of "month" is the last day of
    // the present one: for February 2026, new Date(2026, 2, 0) is the 28th.
    Object.assign(this, { _year: year, _month: month, _day: day, _allDay: new Date(year, month, 0).getDate() });
    this.write('lbYear', year);
    this.write('lbMonth', month);
    this.write('mmlbCurDay', day);
    // Comes before updatePro, which reads the challenge's state for the new day.
    ManageCtl.gameData.checkDayData();
    this.updatePro();
  }

  updatePro(): void {
    const { gameData } = ManageCtl;
    const { done, doneCount } = gameData.getDailyChallengeInfo();
    this.named('btnPlay').active = done !== 1;
    this.named('btnDone').active = done === 1;
    this.write('lbPro', `${doneCount}/${this._allDay}`);
    const bar = this.named('imgPro');
    bar.active = doneCount > 0;
    // Seven wins give 396 * 7 / 28 = 99. One win would give about 14, less than the bar is high,
    // so the height is the least width; that is also why the bar is hidden at 0 wins. From 28 wins
    // on it stays full, though the label goes on counting.
    bar.width = Math.max(bar.height, BAR_WIDTH * Math.min(1, doneCount / MOST_WINS));
    // Before the ticks are set, and the loop asks for the info again, so an award paid just now is
    // ticked at once.
    this.#pay();
    for (const { step } of CHALLENGE_AWARDS) {
      const award = this.named(`award${step}`);
      award.x = (BAR_WIDTH * step) / MOST_WINS;
      award.child('done')!.active = gameData.getDailyChallengeInfo().getAward.includes(step);
    }
  }

  #pay(): void {
    const { gameData } = ManageCtl;
    const due = dueAwards();
    for (const { step } of due) gameData.addDailyChallengeAward(step);
    const keys = due.reduce((sum, award) => sum + award.keys, 0);
    const tips = due.reduce((sum, award) => sum + award.tips, 0);
    // Sums over all awards that are due, so several at once make one toast. A kind with nothing in
    // it is left out of the words.
    if (keys + tips > 0) {
      const { propId } = MyConstans;
      gameData.addPropByIdArr([
        [propId.unlock, keys],
        [propId.tip, tips],
      ]);
      const [keysWon, tipsWon] = [keys > 0 ? ` 解锁道具x${keys}` : '', tips > 0 ? ` 免费提示x${tips}` : ''];
      this.after(1, () => this.toast(`恭喜获得${keysWon}${tipsWon}`, 2));
    }
    if (due.some(({ all }) => all) && !areAllOpen()) giveHours(24);
    if (due.length > 0) ManageCtl.myMsgCtl.emit('setMainPage', 'btnDailychallenge'); // the tab has nothing more to give
  }

  btnClick_play(click: Click): void {
    if (this.accepts(click)) this.#play();
  }
  btnClick_done(click: Click): void {
    if (this.accepts(click)) this.#play();
  }

  async #play(): Promise<void> {
    // The popup may be closed while the table loads, hence the look at node.valid before anything
    // is shown.
    const levels = Object.values((await myJsonCtl.getJson('dailychallenge')) ?? {});
    // Day 1 takes the first level; with 28 levels, day 30 takes index 29 % 28 = 1. An empty table
    // gives NaN as the index and so no level, which ends in the toast below.
    const level = levels[(this._day - 1) % levels.length]; // hidden levels leave fewer than a month has days
    if (!this.node.valid) return;
    if (!level) {
      this.toast('今天的题还没送到，过会再来');
      return;
    }
    const { gameData, myMsgCtl, uiManage } = ManageCtl;
    if (!(await uiManage.bring('gameView', () => this.node.valid))) return; // the player has gone elsewhere meanwhile
    // Flags, mode and level are all set before showGameView is sent, so whoever hears it finds the
    // challenge in place.
    Object.assign(gameData, { isChallengeFlag: true, isHotGameFalg: false });
    gameData.beginDailyChallenge();
    gameData.setCurModeId(CHALLENGE_MODE);
    gameData.setCurDevId(level.BaseID);
    myMsgCtl.emit('showGameView');
    this.#leave();
  }

  btnClick_award(click: Click, step: string): void {
    // The step comes from the scene as text, such as '7'. Each step written there must also be in
    // CHALLENGE_AWARDS, or there is no award to speak of here.
    const award = CHALLENGE_AWARDS.find(award => award.step === Number(step))!;
    if (this.accepts(click)) this.toast(`这个月赢满${step}天，${award.says}`, 2);
  }

  btnClick_close(click: Click): void {
    if (this.accepts(click)) this.#leave();
  }

  #leave(): void {
    this.close();
    ManageCtl.myMsgCtl.emit('setMainPage', 'btnLevel');
  }
}
