import { has, MyConstans } from '../SdkConfig.ts';
import { getTime } from '../services/MyTool.ts';
import { SavedProgress } from './SavedProgress.ts';
import type { Saved } from './savedFields.ts';

type Flag = Readonly<Record<string, unknown>>;
type BuildItem = Saved['buildInfoList'][string];

/** Of the hundred that are a full heart. */
export const LOVE_LOST_IN_AN_HOUR = 5;

const KEPT_STEPS = `${MyConstans.projectName}_keptSteps`;

/** The name under which a month that is over is kept. */
export const leafOf = (year: number, month: number) => `${year}-${month}`;

/** Answers screens that ask about a player, and notes down what they tell. Every change is saved at once. */
export abstract class PlayerRecord extends SavedProgress {
  // ---- the start -------------------------------------------------------------------------------------

  addOpenGameCount(): void {
    this.change('openGameCount', count => count + 1);
  }
  /** As it is saved: an iOS app counts the first start twice. */
  getOpenGameCount(): number {
    return this.saved.openGameCount;
  }
  /** 1 at the first start, everywhere. */
  getStartNumber(): number {
    return this.saved.openGameCount - Number(has('progressInApp') && this.iosLoadDataDone);
  }
  getLoginDay(): number {
    return this.saved.loginDay;
  }

  // ---- settings --------------------------------------------------------------------------------------

  getMusicSwitch(): number {
    return this.saved.musicSwitch;
  }
  setMusicSwitch(on: boolean): void {
    this.change('musicSwitch', () => Number(on));
  }
  getSoundSwitch(): number {
    return this.saved.soundSwitch;
  }
  setSoundSwitch(on: boolean): void {
    this.change('soundSwitch', () => Number(on));
  }
  getAlwaysReplay(): number {
    return this.saved.alwaysReplay;
  }
  setAlwaysReplay(on: number): void {
    this.change('alwaysReplay', () => on);
  }
  getShowPath(): number {
    return this.saved.showPath;
  }
  setShowPath(on: number): void {
    this.change('showPath', () => on);
  }
  getOpenLoseView(): number {
    return this.saved.openLoseView;
  }
  setOpenLoseView(on: number): void {
    this.change('openLoseView', () => on);
  }
  getErrorToEnd(): number {
    return this.saved.ErrorToEnd;
  }
  setErrorToEnd(on: number): void {
    this.change('ErrorToEnd', () => on);
    this.applySwitches();
  }
  /** The server clock starts from the device's own time. */
  getUseLocTimeFlag(): number {
    return this.saved.useLocTimeFlag;
  }

  // ---- levels ----------------------------------------------------------------------------------------

  unlockLvByDevLv(devLv: number): void {
    this.change('unlockLvArr', levels => (levels.includes(devLv) ? levels : [...levels, devLv]));
  }
  /** Levels that were passed while all were open stay open. */
  checkDevLvIsUnlock(devLv: number): boolean {
    return this.saved.unlockLvArr.includes(devLv) || this.checkDevLvIsPass(devLv);
  }
  checkDevLvIsPass(devLv: number): boolean {
    return Boolean(this.saved.passLvList[devLv]);
  }
  getPassLvCount(): number {
    return Object.keys(this.saved.passLvList).length;
  }
  /** Passed levels that were no challenge of the day and no story. */
  getMainPassLvCount(): number {
    return this.saved.mainPassLvCount;
  }
  getLastType1Name(): string {
    return this.saved.lastType1Name;
  }
  setLastType1Name(name: string): void {
    this.change('lastType1Name', () => name);
  }
  getModeUnlockByModeId(modeId: number): Saved['modeUnlockList'][string] {
    return this.saved.modeUnlockList[modeId] ?? { unlock: 0, count: 0 };
  }

  // ---- all levels for a while --------------------------------------------------------------------------

  getUnlockAllInfo(): { readonly unlockCount: number; readonly unlockTime: number } {
    const [unlockCount, unlockTime] = this.saved.unlockAllInfo;
    return { unlockCount, unlockTime };
  }
  /** Makes the running period longer, or shorter. */
  addUnlockAllTime(milliseconds: number): void {
    this.change('unlockAllInfo', ([count, start]) => [count, start === -1 ? start : start + milliseconds] as const);
  }
  /** The period is over. Steps that a gift has found are there again. */
  resetUnlockAllInfo(): void {
    const steps = Number(this.getFlagData(KEPT_STEPS)?.count ?? 0);
    if (steps > 0) this.setFlagData(KEPT_STEPS);
    this.change('unlockAllInfo', () => [steps, -1] as const);
  }
  /** A gift opens all levels, which needs no steps. */
  keepSteps(): void {
    const [count] = this.saved.unlockAllInfo;
    if (count > 0) this.setFlagData(KEPT_STEPS, { count });
  }
  resetUnlockTime(startedAt: number): void {
    this.change('unlockAllInfo', ([count]) => [count, startedAt] as const);
  }
  getFreeUnlockLvTime(): number {
    return this.saved.freeUnlockLvTime;
  }
  setFreeUnlockLvTime(startedAt: number): void {
    this.change('freeUnlockLvTime', () => startedAt);
  }

  // ---- levels that are played again and again ------------------------------------------------------------

  getResetLvFlag(): number {
    return this.saved.resetLvFlag;
  }
  setResetLvFlag(on: number): void {
    this.change('resetLvFlag', () => on);
  }
  getResetLvArr(): Saved['resetLvArr2'] {
    return this.saved.resetLvArr2;
  }
  devLvInResetLvArrIndex(devLv: number): number {
    return this.saved.resetLvArr2.findIndex(entry => entry.devLv === devLv);
  }

  // ---- gifts: true when it was there to be taken ---------------------------------------------------------

  isGetFreeKey(): boolean {
    return this.saved.getFreeKey === 1;
  }
  setGetFreeKey(): boolean {
    return this.#take('getFreeKey');
  }
  isGetFreeUnlockW(): boolean {
    return this.saved.getFreeUnlockW === 1;
  }
  setGetFreeUnlockW(): boolean {
    return this.#take('getFreeUnlockW');
  }
  isGetFreeUnlockH(): boolean {
    return this.saved.getFreeUnlockH === 1;
  }
  setGetFreeUnlockH(): boolean {
    return this.#take('getFreeUnlockH');
  }
  isGetFreeUnlockInGameKs(): boolean {
    return this.saved.getFreeUnlockInGameKS === 1;
  }
  setGetFreeUnlockInGameKs(): boolean {
    return this.#take('getFreeUnlockInGameKS');
  }
  limitedTimePackIsGet(): boolean {
    return this.saved.limitedTimePack.get === 1;
  }
  setLimitedTimePackGet(): void {
    this.change('limitedTimePack', pack => ({ ...pack, get: 1 }));
  }

  #take(name: 'getFreeKey' | 'getFreeUnlockW' | 'getFreeUnlockH' | 'getFreeUnlockInGameKS'): boolean {
    this.catchUp(name); // the other tab may have taken it
    if (this.saved[name] === 1) return false;
    this.change(name, () => 1);
    return true;
  }

  // ---- what can be counted and spent: negative numbers spend -------------------------------------------------

  addGold(count: number): void {
    this.change('gold', gold => gold + count);
  }
  getGold(): number {
    return this.saved.gold;
  }
  addFreeUnlockCount(count: number): void {
    this.change('freeUnlockCount', tickets => tickets + count);
  }
  getFreeUnlockCount(): number {
    return this.saved.freeUnlockCount;
  }
  addPropById(propId: number, count: number): void {
    this.addPropByIdArr([[propId, count]]);
  }
  addPropByIdArr(props: readonly (readonly [propId: number, count: number])[]): void {
    this.change('propList', list => {
      const next = { ...list };
      for (const [propId, count] of props) next[propId] = (next[propId] ?? 0) + count;
      return next;
    });
  }
  getPropCountById(propId: number): number {
    return this.saved.propList[propId] ?? 0;
  }
  /** A family left alone for long loves each other no less than not at all. */
  addLoveCount(points: number): void {
    this.change('loveInfo', love => ({ ...love, count: Math.max(0, love.count + points) }));
  }
  getLoveInfo(): Saved['loveInfo'] {
    return this.saved.loveInfo;
  }
  /** Takes off what the time away from home has cost; false when nobody was away. A clock that was turned back costs nothing. */
  settleLove(): boolean {
    const { offline } = this.saved.loveInfo;
    if (offline === -1) return false;
    const seconds = Math.max(0, Math.ceil(getTime() - offline));
    console.info('## 离线时间：', seconds);
    this.addLoveCount((-seconds / 3600) * LOVE_LOST_IN_AN_HOUR);
    this.setLoveInfoOfflineTime(-1);
    return true;
  }
  setLoveInfoOfflineTime(seconds: number): void {
    this.change('loveInfo', love => ({ ...love, offline: seconds }));
  }

  // ---- friends -----------------------------------------------------------------------------------------------

  setInviteCount(count: number): void {
    this.change('inviteCount', () => count);
  }
  getInviteCount(): number {
    return this.saved.inviteCount;
  }
  addInviteIndex(steps = 1): void {
    this.change('inviteIndex', index => index + steps);
  }
  getInviteIndex(): number {
    return this.saved.inviteIndex;
  }

  // ---- the home ----------------------------------------------------------------------------------------------

  get buildInfoList(): Readonly<Record<string, BuildItem>> {
    return this.saved.buildInfoList;
  }
  isBuildDoneById(id: number): boolean {
    return this.saved.buildInfoList[id]?.done === 1;
  }
  getBuildDoneCount(): number {
    return Object.values(this.saved.buildInfoList).filter(item => item.done === 1).length;
  }
  /** The thing that the next passed levels work towards: the one after the last that may be built. */
  getCurWaitBuildId(): number {
    const open = Object.entries(this.saved.buildInfoList).filter(([, { wait, done }]) => wait === 1 || done === 1);
    return Math.max(0, ...open.map(([id]) => Number(id))) + 1;
  }

  // ---- today -------------------------------------------------------------------------------------------------

  getDayData(key: string): Flag | undefined {
    return this.saved.dayData[key];
  }
  setDayData(key: string, mark: Flag = {}): void {
    this.change('dayData', marks => ({ ...marks, [key]: mark }));
  }
  getDailyChallengeInfo(): Saved['dailyChallengeList'] {
    return this.saved.dailyChallengeList;
  }
  dailyChallengeIsDone(): boolean {
    return this.saved.dailyChallengeList.done === 1;
  }
  /** The day whose challenge is played now, as it was when it began. */
  #challenge: { readonly day: number; readonly month: number; readonly year: number; done: number } | undefined;
  beginDailyChallenge(): void {
    const { lastDay: day, lastMonth: month, lastYear: year, done } = this.saved.dailyChallengeList;
    this.#challenge = { day, month, year, done };
  }
  /** One that was begun before midnight is won for its own day, and the next one still waits. */
  setDailyChallengeDone(): void {
    const begun = this.#challenge;
    const wasDone = begun?.done === 1;
    this.change('dailyChallengeList', days => {
      const isOfToday = !begun || (begun.day === days.lastDay && begun.month === days.lastMonth);
      if (isOfToday ? days.done === 1 : wasDone) return days;
      const leaf = begun && leafOf(begun.year, begun.month);
      const left = leaf && begun.month !== days.lastMonth && days.others[leaf];
      if (left) return { ...days, others: { ...days.others, [leaf]: { ...left, doneCount: left.doneCount + 1 } } };
      return { ...days, doneCount: days.doneCount + 1, done: isOfToday ? 1 : days.done };
    });
    if (begun) begun.done = 1;
  }
  addDailyChallengeAward(step: number): void {
    this.change('dailyChallengeList', days => ({ ...days, getAward: [...days.getAward, step] }));
  }
  /** A day that the calendar does not have is the first one. */
  getSignInInfo(): Saved['signInInfo'] {
    const { signInInfo } = this.saved;
    return signInInfo.index in MyConstans.signInList ? signInInfo : { ...signInInfo, index: 1 };
  }
  setSignInDone(): void {
    this.change('signInInfo', () => ({ ...this.getSignInInfo(), done: 1 }));
  }

  // ---- tasks -------------------------------------------------------------------------------------------------

  checkTaskIsDone(kind: number, id: number): boolean {
    return this.saved.taskList[`${kind}_${id}`]?.done === 1;
  }
  checkTaskIsGetAwardDone(kind: number, id: number): boolean {
    return this.saved.taskList[`${kind}_${id}`]?.award === 1;
  }
  setTaskDone(kind: number, id: number): void {
    this.#markTask(kind, id, { done: 1 });
  }
  /** The award of a task was taken. */
  getTaskAward(kind: number, id: number): void {
    this.#markTask(kind, id, { award: 1 });
  }

  #markTask(kind: number, id: number, mark: Partial<Saved['taskList'][string]>): void {
    const key = `${kind}_${id}`;
    this.change('taskList', tasks => ({ ...tasks, [key]: { ...(tasks[key] ?? { done: 0, award: 0 }), ...mark } }));
  }

  // ---- stories -----------------------------------------------------------------------------------------------

  getPlotDataById(plotId: number): Saved['plotData'][string] {
    return this.saved.plotData[plotId] ?? { passLv: 0 };
  }
  /** Playing an early part again closes no later one. */
  setPlotDataPassById(plotId: number, levelId: number): void {
    this.change('plotData', plots => ({
      ...plots,
      [plotId]: { passLv: Math.max(levelId, plots[plotId]?.passLv ?? 0) },
    }));
  }

  // ---- things that happen once -------------------------------------------------------------------------------

  readonly #flagsOfThisRun = new Map<string, unknown>();

  getFlagData(key: string): Flag | undefined {
    return this.saved.flagData[key];
  }
  /** Without a record the flag is taken down. */
  setFlagData(key: string, record?: Flag): void {
    this.change('flagData', ({ [key]: _, ...others }) => (record ? { ...others, [key]: record } : others));
  }
  getNotSaveFlagData(key: string): unknown {
    return this.#flagsOfThisRun.get(key);
  }
  setNotSaveFlagData(key: string, value: unknown = {}): void {
    this.#flagsOfThisRun.set(key, value);
  }
  getCanShowRatingView(): number {
    return this.saved.canShowRatingView;
  }
  setCanShowRatingView(on: number): void {
    this.change('canShowRatingView', () => on);
  }
  addShowStageResultViewCount(): number {
    return this.change('showGameWinViewCount', count => count + 1);
  }
}
