import { clock } from '../../engine/clock.ts';
import { random } from '../../engine/random.ts';
import { storage } from '../../engine/storage.ts';
import { switches } from '../common/switches.ts';
import { build, has, MODE_BY_VIDEOS, MyConstans } from '../SdkConfig.ts';
import { BmsCtl } from '../services/BmsCtl.ts';
import { MyMsgCtl } from '../services/MyMsgCtl.ts';
import { getDate } from '../services/MyTool.ts';
import type { NextLevel, Winnings } from '../services/messages.ts';
import { loadPatiently } from '../services/patience.ts';
import type { jsonName, LevelRecord, LevelRow, RowOf, Table } from './jsonName.ts';
import { myJsonCtl } from './myJsonCtl.ts';
import { leafOf } from './PlayerRecord.ts';
import { ServedRecord } from './ServedRecord.ts';
import type { Saved } from './savedFields.ts';
import { TaskCtl } from './TaskCtl.ts';

/** Coins of levels that were won while nobody could tell whether a store looks at the game. */
const OWED = `${MyConstans.projectName}_owedGold`;
/** The gift behind a host's side bar, which that host's adapter marks here. */
const SIDE_BAR_GIFT = 'belox_canGetWelfareLimited_ks';
const VIDEOS_TO_OPEN_A_MODE = 3;
const PASS_GOLD = 100;
/** Months whose challenges are remembered, this one among them. */
const MONTHS_KEPT = 3;
/** No player was here before. */
const OLDEST_YEAR = 2025;

const THREE_ORDERS = ['type1_0', 'type1_1', 'type1_2'] as const;
const SEVEN_LISTS = ['type1', 'type1_1', 'type1_2', 'type1_3', 'type1_4', 'type1_5', 'type1_6'] as const;

const NOTHING_FOLLOWS: NextLevel = { nextModeId: -1, devLv: -1 };

/** The player's progress, the rules by which it goes on, and what is being played now. */
export class gameData extends ServedRecord {
  static #instance: gameData | undefined;
  static GetInstance(): gameData {
    gameData.#instance ??= new gameData();
    return gameData.#instance;
  }

  // ---- this run; never saved -------------------------------------------------------------------------

  /** 1 main line, 2 to 7 themes, -1 all levels, -2 challenge of the day, -3 a story. */
  _curModeId = 1;
  /** The BaseID. */
  _curDevId = 1;
  /** The place in the mode's list, from 1. */
  _curLevelId = 1;
  resetLvIndex = 0;
  reloadLevelCount = 0;
  openLevelViewCount = 0;
  isHotGameFalg = false;
  type1order = 0;
  /** The music of the menus plays, or should when the game comes back. */
  showBgmFlag = false;
  /** A level was left for the list. */
  firstShowLevelView = false;
  isPlotLvFlag = false;
  curPlotId = 1;
  isChallengeFlag = false;
  gameBackLevelViewCount = 0;
  #levels: ReadonlyMap<number, LevelRecord> = new Map();
  #plots: ReadonlyMap<number, Table<RowOf<'plot1'>>> = new Map();

  getCurModeId(): number {
    return this._curModeId;
  }
  setCurModeId(modeId: number): void {
    this._curModeId = modeId;
  }
  getCurDevId(): number {
    return this._curDevId;
  }
  setCurDevId(devLv: number): void {
    this._curDevId = devLv;
  }
  getCurLevelId(): number {
    return this._curLevelId;
  }
  setCurLevelId(levelId: number): void {
    this._curLevelId = levelId;
  }

  /** A place in another mode's list says nothing about the main line, which then goes on where the player left it. */
  returnToMainLine(): void {
    if (this._curModeId !== 1) this._curLevelId = 1;
    this._curModeId = 1;
  }

  // ---- tables that must answer at once ---------------------------------------------------------------

  /** Fetches the records of all levels. Fails when they cannot be had. */
  async loadTables(): Promise<void> {
    const levels = await myJsonCtl.getJson('level_config');
    if (!levels) throw new Error('no level_config');
    this.#levels = new Map(Object.values(levels).map(level => [level.BaseID, level]));
  }

  /** Fetches the stories, and the levels of those that are told already. Fails when they cannot be had. */
  async loadPlots(): Promise<Table<RowOf<'plot_config'>>> {
    const plots = await myJsonCtl.getJson('plot_config');
    if (!plots) throw new Error('no plot_config');
    const told = Object.values(plots).filter(({ Opening }) => Opening);
    const tables = await Promise.all(told.map(({ plotType }) => myJsonCtl.getJson(`plot${plotType}` as 'plot1')));
    this.#plots = new Map(
      tables.map((table, i) => {
        if (!table) throw new Error(`no plot${told[i]!.plotType}`);
        return [told[i]!.plotType, table];
      }),
    );
    return plots;
  }

  getLevelInfoByDevLv(devLv: number): LevelRecord | undefined {
    return this.#levels.get(devLv);
  }
  getPlotJsonInfo(plotId: number): Table<RowOf<'plot1'>> | undefined {
    return this.#plots.get(plotId);
  }
  /** The words of a story after one of its levels: they lead to the next one, or tell how it all ends. */
  async getPlotWords(plotId: number, levelId: number): Promise<string | undefined> {
    const next = this.getPlotJsonInfo(plotId)?.[levelId + 1];
    return next ? next.Lead : (await myJsonCtl.getJsonInfoByKey('plot_config', plotId))?.Ending;
  }

  // ---- a new day -------------------------------------------------------------------------------------

  protected override afterLoading(): void {
    this.checkDayData();
  }

  checkDayData(): void {
    const today = getDate();
    const now = new Date(clock.now());
    if (now.getFullYear() < OLDEST_YEAR) return; // the device has lost its clock, and the player would lose his month
    const month = now.getMonth() + 1;
    this.catchUpAll();
    const isNewMonth = this.#turnLeaf(now.getFullYear(), month); // the 5th may be that of another month
    const isNewChallenge = this.saved.dailyChallengeList.lastDay !== today;
    const isNewLogin = isNewMonth || this.saved.lastLoginDate !== today;
    if (isNewChallenge) this.resetDayData2(today);
    if (isNewLogin) {
      this.change('loginDay', days => days + 1);
      this.change('lastLoginDate', () => today);
      this.resetDayDate();
    }
    if (isNewMonth && !has('servedProgress')) this.change('limitedTimePack', () => ({ day: today, get: 0 }));
    if (isNewChallenge || isNewLogin) MyMsgCtl.GetInstance().emit('newDay');
  }

  /** Each month has its own wins, and finds them again should the clock have been wrong meanwhile. True when it is another one. */
  #turnLeaf(year: number, month: number): boolean {
    const { lastYear, lastMonth } = this.saved.dailyChallengeList;
    if (lastYear === year && lastMonth === month) return false;
    const isKnown = lastYear !== -1 || lastMonth !== month; // the year was not always noted
    this.change('dailyChallengeList', ({ others, ...left }) => {
      if (!isKnown) return { ...left, others, lastYear: year };
      const { [leafOf(year, month)]: found, ...rest } = others;
      const kept = Object.entries(rest).slice(1 - MONTHS_KEPT);
      const fresh = { done: 0, doneCount: 0, getAward: [], lastDay: -1, lastMonth: month, lastYear: year };
      if (left.lastMonth === -1) return { ...(found ?? fresh), others: rest }; // nobody has played before
      const itsYear = left.lastMonth > month ? year - 1 : year; // a December is that of last year
      const leaf = leafOf(left.lastYear === -1 ? itsYear : left.lastYear, left.lastMonth);
      return { ...(found ?? fresh), others: Object.fromEntries([...kept, [leaf, left]]) };
    });
    return isKnown;
  }

  /** The challenge can be played again, and the tabs have news. */
  resetDayData2(today: number): void {
    this.change('dailyChallengeList', days => ({ ...days, done: 0, lastDay: today }));
    this.change('dayData', () => ({}));
  }

  resetDayDate(): void {
    this.change('signInInfo', info => (info.done === 1 ? this.#nextSignIn() : info));
    for (const gift of ['getFreeUnlockW', 'getFreeUnlockInGameKS', 'getFreeUnlockH'] as const) {
      this.change(gift, () => 0);
    }
    const isHereForIt = new Date(switches.sideBarAt).toDateString() === new Date(clock.now()).toDateString();
    if (isHereForIt) return; // the host tells the way in before the game knows the day
    try {
      storage.setItem(SIDE_BAR_GIFT, '0');
    } catch (error) {
      console.warn(`"${SIDE_BAR_GIFT}" cannot be saved:`, error);
    }
  }

  /** After the last day of the calendar it begins anew. */
  #nextSignIn(): Saved['signInInfo'] {
    const { index, round } = this.getSignInInfo();
    return index + 1 in MyConstans.signInList
      ? { done: 0, index: index + 1, round }
      : { done: 0, index: 1, round: round + 1 };
  }

  /** The day of the limited pack is the server's, where it tells one. */
  checkResetDateDay(): void {
    const today = this.today();
    this.catchUp('limitedTimePack');
    this.catchUp('limitedTimePackLoginDay');
    const { limitedTimePackLoginDay, limitedTimePack } = this.saved;
    console.info('## _limitedTimePackLoginDay : ', limitedTimePackLoginDay);
    console.info('## curDate : ', today);
    console.info('## _limitedTimePack : ', JSON.stringify(limitedTimePack));
    if (today === undefined || limitedTimePackLoginDay === today) return;
    this.change('limitedTimePackLoginDay', () => today);
    this.resetDayDate2(today);
    MyMsgCtl.GetInstance().emit('newDay');
  }

  resetDayDate2(today: number): void {
    this.change('limitedTimePack', pack => (pack.day === today ? pack : { day: today, get: 0 }));
  }

  // ---- levels open and pass ----------------------------------------------------------------------------

  /** True when this step opened all levels for a while. */
  addUnlockAllCount(steps: number): boolean {
    const { num_allUnlockLvCount, num_allUnlockLvCount_morul } = MyConstans;
    const all = has('newerRules') ? num_allUnlockLvCount_morul : num_allUnlockLvCount;
    let opened = false;
    this.change('unlockAllInfo', ([count, start]) => {
      opened = count + steps >= all && start === -1;
      return [Math.min(all, count + steps), opened ? clock.now() : start] as const;
    });
    return opened;
  }

  /** True when the level was not passed before. */
  setPassLvByDevLv(devLv: number): boolean {
    this.catchUp('passLvList');
    if (this.isChallengeFlag || this.checkDevLvIsPass(devLv)) return false;
    this.change('passLvList', levels => ({ ...levels, [devLv]: 1 }));
    if (!this.isPlotLvFlag) this.addMainPassLvCount();
    return true;
  }

  addMainPassLvCount(): void {
    this.change('mainPassLvCount', count => count + 1);
    TaskCtl.GetInstance().doTask(MyConstans.TaskKind.mainLv, this);
  }

  /** Puts a level on the list of those that are played again and again, or takes it off. */
  addResetLvArr(modeId: number, devLv: number, levelId: number): void {
    this.change('resetLvArr2', list => {
      const index = list.findIndex(entry => entry.devLv === devLv);
      return index < 0 ? [...list, { devLv, modeId, levelId }] : list.toSpliced(index, 1);
    });
  }

  /** A mode opens with the third step. True when it is open. */
  addModeUnlockByModeId(modeId: number, steps: number): boolean {
    const { unlock, count } = this.getModeUnlockByModeId(modeId);
    if (unlock) return true;
    const isOpen = count + steps >= VIDEOS_TO_OPEN_A_MODE;
    this.change('modeUnlockList', modes => ({
      ...modes,
      [modeId]: { unlock: Number(isOpen), count: count + steps },
    }));
    return isOpen;
  }

  /** Coins for a passed level. In a review there are none; before the operations server has spoken they wait. True when they are there. */
  earnGold(count: number): boolean {
    const bmsCtl = BmsCtl.GetInstance();
    if (!bmsCtl.getIsAuditing()) this.addGold(count);
    else if (!bmsCtl.getRequestConfigSuccess()) this.setFlagData(OWED, { count: this.#owedGold + count });
    return !bmsCtl.getIsAuditing();
  }

  get #owedGold(): number {
    return Number(this.getFlagData(OWED)?.count ?? 0);
  }

  /** Pays what has waited, as soon as the operations server has spoken. */
  payOwedGold(): void {
    const bmsCtl = BmsCtl.GetInstance();
    const count = this.#owedGold;
    if (count === 0 || !bmsCtl.getRequestConfigSuccess()) return;
    this.setFlagData(OWED);
    if (bmsCtl.getIsAuditing()) return;
    this.addGold(count);
    MyMsgCtl.GetInstance().emit('updateGoldCount');
  }

  // ---- the home ------------------------------------------------------------------------------------------

  addBuildDoneById(id: number): void {
    this.change('buildInfoList', items => ({ ...items, [id]: { ...(items[id] ?? { wait: 0 }), done: 1 } }));
    TaskCtl.GetInstance().doTask(MyConstans.TaskKind.build, this);
  }

  /** The thing may be built now, and the next one comes into sight. */
  async setBuildInfoById(id: number): Promise<void> {
    if (this.isBuildDoneById(id)) return;
    const table = await myJsonCtl.getJson('build');
    const isLast = id + 1 > Object.keys(table ?? {}).length;
    this.change('buildInfoList', items => ({
      ...(!isLast && { [id + 1]: { wait: 0, done: 0 } }),
      ...items,
      [id]: { done: items[id]?.done ?? 0, wait: 1 },
    }));
  }

  // ---- lists of levels -----------------------------------------------------------------------------

  /** The table that lists the levels of a mode; "" for an unknown mode. */
  getModeNameByModeId(modeId: number): jsonName | '' {
    if (modeId === -1) return 'all';
    if (modeId === 1) return has('threeOrders') ? this.#orderOfThree() : this.#listOfSeven();
    return ([2, 3, 4, 5, 6, 7] as const).includes(modeId as 2) ? `type${modeId as 2}` : '';
  }

  /** A player keeps the order that chance gave him, until a new version of the game. */
  #orderOfThree(): jsonName {
    const bmsCtl = BmsCtl.GetInstance();
    const key = `${MyConstans.projectName}_getRandomType2`;
    const drawn = this.getFlagData(key) as { version: string; typeName: jsonName; type1order: number } | undefined;
    if (drawn) {
      this.type1order = drawn.type1order;
      if (drawn.version === build.BMS_VERSION && isOneOf(THREE_ORDERS, drawn.typeName)) return drawn.typeName;
      this.setFlagData(key);
    }
    const weights = bmsCtl.getConditionValueByType('type1order');
    const chosen = Array.isArray(weights) && weights.length > 2 ? drawByWeight(weights.slice(0, 3)) : undefined;
    if (chosen !== undefined) this.type1order = chosen;
    const typeName = THREE_ORDERS[chosen ?? 0]!;
    if (bmsCtl.getRequestConfigSuccess()) {
      this.setLastType1Name(typeName);
      this.setFlagData(key, { version: build.BMS_VERSION, typeName, type1order: this.type1order });
    }
    return typeName;
  }

  #listOfSeven(): jsonName {
    const bmsCtl = BmsCtl.GetInstance();
    const key = `${MyConstans.projectName}_getRandomType`;
    const last = this.getLastType1Name();
    if (isOneOf(SEVEN_LISTS, last)) return last;
    if (last) this.setFlagData(key);
    const weights = SEVEN_LISTS.map(name => bmsCtl.getConditionValueByType(`${name}weight`));
    const typeName = SEVEN_LISTS[drawByWeight(weights) ?? 0]!;
    if (bmsCtl.getRequestConfigSuccess() && !this.getFlagData(key)) {
      this.setLastType1Name(typeName);
      this.setFlagData(key, {});
    }
    return typeName;
  }

  // ---- what comes after a won level ----------------------------------------------------------------------

  /** Keeps all that a won level brings: the pass, its coins, the next level and a piece of the home. */
  keepWin(modeId: number, devLv: number, levelId: number): Winnings {
    const isAside = this.isChallengeFlag || this.isPlotLvFlag;
    const buildId = this.getCurWaitBuildId();
    const isNew = this.setPassLvByDevLv(devLv);
    const gold = isNew && !isAside && this.earnGold(PASS_GOLD) ? PASS_GOLD : 0;
    if (!isAside && has('home')) this.#offerPiece(buildId);
    return { isNew, gold, buildId, next: this.#openNext(modeId, levelId) };
  }

  async #offerPiece(id: number): Promise<void> {
    const piece = await myJsonCtl.getJsonInfoByKey('build', id);
    if (piece && this.getPassLvCount() >= piece.unlock) this.setBuildInfoById(id);
  }

  async #openNext(modeId: number, levelId: number): Promise<NextLevel> {
    const next = await loadPatiently(() => this.getNextDevLv(modeId, levelId));
    if (next.devLv !== -1 && modeId !== MODE_BY_VIDEOS) this.unlockLvByDevLv(next.devLv);
    return next;
  }

  async getNextDevLv(modeId: number, levelId: number): Promise<NextLevel> {
    if (BmsCtl.GetInstance().getIsAuditing()) return this.#nextInCircle(modeId, levelId);
    if (this.isChallengeFlag) return NOTHING_FOLLOWS;
    if (this.isPlotLvFlag) return stay(this.getPlotJsonInfo(this.curPlotId)?.[levelId + 1]);
    if (this.#replays()) return this.#nextReplayed();
    if (this.isHotGameFalg) return this.#firstNotPassed();

    const next = (await this.#listOf(modeId))?.[levelId + 1];
    if (next) return stay(next);
    const hasFollower = await myJsonCtl.getJsonInfoByKey('type_config', modeId + 1);
    for (const nextModeId of hasFollower ? [modeId + 1, 1] : [1]) {
      const first = (await this.#listOf(nextModeId))?.[1];
      if (first) return { nextModeId, devLv: first.BaseID };
    }
    return NOTHING_FOLLOWS;
  }

  /** While a store looks at the game, the first levels are played in a circle. Before the server has spoken, all of them. */
  async #nextInCircle(modeId: number, levelId: number): Promise<NextLevel> {
    const table = await this.#listOf(modeId);
    const isReview = BmsCtl.GetInstance().getRequestConfigSuccess();
    const next = isReview && levelId >= MyConstans.num_offlineMaxCount ? undefined : table?.[levelId + 1];
    return next ? stay(next) : { ...stay(table?.[1]), reInLv: 1 };
  }

  #replays(): boolean {
    const isOffered = has('ownRules');
    return isOffered && this.saved.resetLvFlag === 1 && this.saved.resetLvArr2.length > 0;
  }

  /** After a level that is not on the list its turn comes again: somebody has opened that one in between. */
  #nextReplayed(): NextLevel {
    const list = this.saved.resetLvArr2;
    if (list[this.resetLvIndex]?.devLv === this._curDevId) this.resetLvIndex++;
    if (this.resetLvIndex >= list.length) this.resetLvIndex = 0;
    const { modeId, devLv, levelId } = list[this.resetLvIndex]!;
    this._curLevelId = levelId;
    return { nextModeId: modeId, devLv };
  }

  /** The levels of a mode in their order. */
  async #listOf(modeId: number): Promise<Table<LevelRow> | undefined> {
    const name = this.getModeNameByModeId(modeId);
    return name ? ((await myJsonCtl.getJson(name)) as Table<LevelRow> | undefined) : undefined;
  }

  async #firstNotPassed(): Promise<NextLevel> {
    const rows = Object.entries((await this.#listOf(1)) ?? {});
    const open = rows.find(([, { BaseID }]) => !this.checkDevLvIsPass(BaseID));
    const [key, level] = open ?? rows[0] ?? [];
    if (!level) return NOTHING_FOLLOWS;
    this.returnToMainLine();
    if (!open) this.isHotGameFalg = false; // all are passed: the first would follow itself for ever
    return { ...stay(level), reInLv: Number(key) };
  }
}

const stay = (level: LevelRow | undefined): NextLevel =>
  level ? { nextModeId: -1, devLv: level.BaseID } : NOTHING_FOLLOWS;

const isOneOf = <T extends string>(names: readonly T[], name: string): name is T => names.includes(name as T);

/** The place of one of the weights, or nothing when all are zero. Servers may send texts, and nonsense. */
function drawByWeight(weights: readonly unknown[]): number | undefined {
  const sizes = weights.map(weight => Math.max(0, Number(weight) || 0));
  let rest = random() * sizes.reduce((sum, size) => sum + size, 0);
  const place = sizes.findIndex(size => (rest -= size) < 0);
  return place < 0 ? undefined : place;
}
