import { clock } from '../../engine/clock.ts';
import { events } from '../../engine/events.ts';
import type { Node } from '../../engine/node.ts';
import { switches } from '../common/switches.ts';
import type { LevelRow, Table } from '../data/jsonName.ts';
import { myJsonCtl } from '../data/myJsonCtl.ts';
import { TaskCtl } from '../data/TaskCtl.ts';
import { ManageCtl } from '../ManageCtl.ts';
import { has, MyConstans } from '../SdkConfig.ts';
import type { LevelListRecord, Message } from '../services/messages.ts';
import { loadPatiently } from '../services/patience.ts';
import { baseCompont } from './baseCompont.ts';
import { leaveLevel } from './levelPopup.ts';
import { levelView } from './lists/levelView.ts';
import { screenFor } from './parts/screenFor.ts';
import { MyLoadSubAssetsCtl } from './start/MyLoadSubAssetsCtl.ts';

type Tab = 'btnBuild' | 'btnPlot' | 'btnLevel' | 'btnDailychallenge' | 'btnTask';

/** Each fills the whole screen, so there is one at a time. Most belong to a tab. */
const PAGES = {
  mainView: undefined,
  levelView: 'btnLevel',
  buildView: 'btnBuild',
  plotView: 'btnPlot',
  popup_dailychallengeView: 'btnDailychallenge',
  popup_taskView: 'btnTask',
  gameView: undefined,
} as const satisfies Record<string, Tab | undefined>;
type Page = keyof typeof PAGES;
const LEAVE_SECONDS = 2;
const PAGE_NAMES = Object.keys(PAGES) as Page[];
/** They only close themselves, and then the list of levels is to be there. */
const BEFORE_LIST: readonly Page[] = ['plotView', 'popup_dailychallengeView', 'popup_taskView'];

/** Comes before its page, even when the line is gone: whoever has entered a level must get out again. */
const WAYS_OUT: Partial<Record<Page, string>> = { gameView: 'popup_gameBackView' };

/** The level is over, or doesn't come: from here the way back leads to where it was chosen. */
const ENDS = ['popup_gameWinView', 'popup_gameLoseView', 'popup_gameTimeOutView', 'popup_reloadView'];

/** Messages that ask for a popup. What they say is handed to it. */
const POPUPS = [
  'showPopup_setView',
  'showPopup_unlockLvView',
  'showPopup_unlockAllLvView',
  'showPopup_welfareLimitedView',
  'showPopup_welfareLimitedView_bl',
  'showPopup_hotView',
  'showPopup_inviteView',
  'showPrivacyPolicyView',
  'showPopup_buildTipView',
  'showPopup_limitedTimePackView',
  'showPopup_inGameKSView',
  'showPopup_exchangeView',
  'showPopup_loveShopView',
  'showFlyGoldView',
  'showPopup_plotLevelView',
  'showSginInView',
  'showPopup_ratingView',
] as const satisfies readonly Message[];

/** The scene of the whole game: all screens stand on its node, and whoever wants one asks here. */
export class mainScene extends baseCompont {
  #page: Page = 'levelView';
  /** A new page is on its way. */
  #isTurning = true;
  #wishes = 0;
  /** By popup: what it was last asked for with. */
  readonly #popupWishes = new Map<string, object>();
  /** When the player heard that one more step back leads out of the game. */
  #warnedAt = Number.NEGATIVE_INFINITY;
  /** The mode that the list of levels was made for. */
  #listedMode = 1;

  override onLoad(): void {
    super.onLoad();
    switches.mainScene = this;
    switches.mainSceneInitChildCount = this.node.children.length;

    this.hear('showMainView', () => this.#turnTo('mainView'));
    this.hear('showLevelView', record => this.#showLevels(record));
    this.hear('showGameView', () => this.#turnTo('gameView'));
    this.hear('showBuildView', () => this.#turnTo('buildView'));
    this.hear('showPlotView', () => this.#turnTo('plotView'));
    this.hear('showDailychallengeView', () => this.#turnTo('popup_dailychallengeView'));
    this.hear('showPopup_taskView', () => this.#turnTo('popup_taskView'));
    for (const message of POPUPS)
      this.hear(message, (...[record]: readonly unknown[]) => this.#showPopup(screenFor(message), record));

    this.hear('httpRequestConfigSuccess', () => ManageCtl.gameData.payOwedGold());

    events.on('showDebugView', this.#showDebugView, this);
    events.on('showDebugView2', () => this.#show('debugView2'), this);
    events.on('game_getAddHomeAward', this.#giveShortcutAward, this);
    events.on('shown', this.#comeBack, this);
    events.on('back', this.#goBack, this);
  }

  override async start(): Promise<void> {
    const { gameData, platform, bmsCtl } = ManageCtl;
    if (has('tellsStartTime')) platform.instance.reportScene();
    const levels = await loadPatiently(() => this.#loadLevels());

    gameData.payOwedGold();
    switches.game_offlineLevel = bmsCtl.getIsAuditing();
    if (bmsCtl.getIsAuditing()) this.#play(levels, this.#placeIn(levels));
    else if (gameData.getStartNumber() <= 1 && has('startsInLevel')) this.#play(levels, 1);
    else this.#showMainLine();

    if (has('ownRules')) switches.isBrowser = !gameData.getErrorToEnd();
    this.#giveShortcutAward();
    if (switches.game_doInGameTask) TaskCtl.GetInstance().doTask(MyConstans.TaskKind.inGame, gameData);
  }

  /** A review sees the first levels in a circle. Who meets a silent operations server after those goes on where he was. */
  #placeIn(levels: Table<LevelRow>): number {
    const { gameData, bmsCtl } = ManageCtl;
    const place = gameData.getPassLvCount() + 1;
    if (place <= MyConstans.num_offlineMaxCount) return place;
    if (bmsCtl.getRequestConfigSuccess()) return 1;
    const open = Object.entries(levels).find(([, { BaseID }]) => !gameData.checkDevLvIsPass(BaseID));
    return Number(open?.[0] ?? 1);
  }

  /** The main line, and what screens ask of any level at once. */
  async #loadLevels(): Promise<Table<LevelRow>> {
    await ManageCtl.gameData.loadTables();
    const name = ManageCtl.getModeNameByModeId(1);
    const levels = name && (await myJsonCtl.getJson(name));
    if (!levels) throw new Error(`no table "${name}"`);
    return levels as Table<LevelRow>;
  }

  #play(levels: Table<LevelRow>, place: number): void {
    const levelId = levels[place] ? place : 1; // fewer levels than the circle has places
    if (levels[levelId]) this.#playLevel(1, levels[levelId].BaseID, levelId);
    else this.#showMainLine();
  }

  #playLevel(modeId: number, devLv: number, levelId: number): void {
    const { gameData, myMsgCtl } = ManageCtl;
    gameData.setCurModeId(modeId);
    gameData.setCurDevId(devLv);
    gameData.setCurLevelId(levelId);
    myMsgCtl.emit('showGameView');
  }

  /** The device's own way back: closes what lies on top, ends a search, leads to the list, and then out of the game. */
  #goBack(step: { isTaken: boolean }): void {
    const { uiManage, myMsgCtl, bmsCtl } = ManageCtl;
    const popups = (node: Node) => node.children.filter(({ name, valid }) => valid && name.startsWith('popup_'));
    const page = uiManage.live(this.#page);
    const [top] = popups(this.node)
      .filter(popup => popup !== page)
      .reverse();
    // A store that looks at the game sees no list.
    const isLast = this.#page === 'levelView' || (this.#page === 'gameView' && bmsCtl.getIsAuditing());
    const isLeaving = clock.now() - this.#warnedAt < LEAVE_SECONDS * 1000;
    step.isTaken = true;
    if (top) uiManage.gotoDestroyUI(top.name);
    else if (uiManage.live('popup_gameBackView')) uiManage.gotoDestroyUI('popup_gameBackView');
    else if (page?.get(levelView)?.endSearch()) return;
    else if (isLast && isLeaving) step.isTaken = false;
    else if (isLast) {
      this.#warnedAt = clock.now();
      this.toast('再按一次离开游戏', LEAVE_SECONDS);
    } else if (this.#page !== 'gameView') myMsgCtl.emit('showLevelView');
    else if (ENDS.some(name => uiManage.live(name))) leaveLevel();
    else if (page && popups(page).length === 0) myMsgCtl.emit('showPopup_gameBackView');
  }

  // ---- screens -------------------------------------------------------------------------------------

  #show(screen: string, record?: unknown): Promise<unknown> {
    return ManageCtl.uiManage.showUI(screen, this.node, (record ?? {}) as object);
  }

  /** A popup that comes late is about the last touch, and only comes where the player has asked for it. */
  #showPopup(popup: string, record: unknown): void {
    const [pageWish, wish] = [this.#wishes, {}];
    this.#popupWishes.set(popup, wish);
    const isWanted = () => pageWish === this.#wishes && this.#popupWishes.get(popup) === wish && this.node.valid;
    ManageCtl.uiManage.showWanted(popup, this.node, record, isWanted);
  }

  #showMainLine(): void {
    ManageCtl.gameData.returnToMainLine();
    this.#showLevels();
  }

  /** Players who come from a story or from the challenge of the day find it as they left it, before the list. */
  async #showLevels(record: LevelListRecord = {}): Promise<void> {
    const { uiManage, gameData } = ManageCtl;
    if (gameData.getCurModeId() !== this.#listedMode) uiManage.gotoDestroyUI('levelView');
    if (!(await this.#turnTo('levelView', record))) return;
    this.#listedMode = gameData.getCurModeId();
    if (record.showChallenge) await this.#turnTo('popup_dailychallengeView');
    if (record.showPlotLv && (await this.#turnTo('plotView'))) {
      this.#show('popup_plotLevelView', { plotId: record.plotId });
    }
  }

  /** The old page stays until the new one can take its place. False if the player has gone elsewhere meanwhile. */
  async #turnTo(page: Page, record: object = {}): Promise<boolean> {
    const { uiManage } = ManageCtl;
    const wish = ++this.#wishes;
    const isWanted = () => wish === this.#wishes && this.node.valid;
    this.#isTurning = true;
    const needed = [WAYS_OUT[page], page].filter(name => name !== undefined && !uiManage.has(name)) as string[];
    const there = await Promise.all(needed.map(name => uiManage.bring(name, isWanted)));
    if (there.includes(false)) return false;
    for (const other of PAGE_NAMES) {
      const isBehind = other === 'levelView' && BEFORE_LIST.includes(page);
      if (other !== page && !isBehind) uiManage.gotoDestroyUI(other);
    }
    this.#page = page;
    this.#isTurning = false;
    this.#show(page, record);
    this.#mark(PAGES[page]);
    return true;
  }

  #mark(tab: Tab | undefined): void {
    const { uiManage, myMsgCtl } = ManageCtl;
    if (!tab) uiManage.gotoDestroyUI('mainPageView');
    else if (uiManage.live('mainPageView')) myMsgCtl.emit('setMainPage', tab);
    else this.#show('mainPageView', { pageName: tab });
  }

  /** Where the player closes a page, the levels come back. */
  override update(): void {
    if (!this.#isTurning && !ManageCtl.uiManage.live(this.#page)?.active) this.#showLevels();
  }

  // ---- coming back -----------------------------------------------------------------------------------

  #comeBack(): void {
    const { gameData, myMsgCtl } = ManageCtl;
    gameData.checkDayData(); // it may be tomorrow
    if (gameData.settleLove()) myMsgCtl.emit('updateLoveCount');
  }

  /** Once, for whoever opens the game by its shortcut on the desktop. */
  #giveShortcutAward(): void {
    const { gameData, myMsgCtl } = ManageCtl;
    if (!switches.bilibili_canGetAddHome || !gameData.setGetFreeUnlockH()) return;
    gameData.addFreeUnlockCount(1);
    this.toast('恭喜获得免费解锁关卡次数+1', 2);
    myMsgCtl.emit('getAddHomeBlAwardDone');
  }

  // ---- for developers ----------------------------------------------------------------------------------

  /** With a BaseID, jumps to that level. The view stays open where that fails. */
  async #showDebugView(devLv?: number | string): Promise<void> {
    await this.#show('debugView');
    if (devLv === undefined) return;
    const modes = Object.keys((await myJsonCtl.getJson('type_config')) ?? {}).map(Number);
    for (const modeId of [...modes, -1]) {
      const name = ManageCtl.getModeNameByModeId(modeId);
      const levels = name ? ((await myJsonCtl.getJson(name)) as Table<LevelRow> | undefined) : undefined;
      const found = Object.values(levels ?? {}).find(({ BaseID }) => BaseID === Number(devLv));
      if (!found) continue;
      if (!MyLoadSubAssetsCtl.GetInstance().isLoadSubDone()) return this.toast('关卡加载中，请稍后重试');
      this.#playLevel(modeId, found.BaseID, found.id);
      ManageCtl.myMsgCtl.emit('gameReLoadLevel');
      ManageCtl.uiManage.gotoDestroyUI('debugView');
      return;
    }
    this.toast('没有此开发关卡');
  }
}
