import type { Component } from '../../../engine/component.ts';
import type { Node } from '../../../engine/node.ts';
import { fingers } from '../../../engine/touch.ts';
import type { Click } from '../../../engine/widgets/index.ts';
import { Button, Toggle } from '../../../engine/widgets/index.ts';
import { loadPicture, loadPrefab } from '../../common/bundle.ts';
import { levelEvents } from '../../common/levelEvents.ts';
import { switches } from '../../common/switches.ts';
import { myJsonCtl } from '../../data/myJsonCtl.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import { has, MyConstans } from '../../SdkConfig.ts';
import { upTo } from '../../services/MyTool.ts';
import type { Winnings } from '../../services/messages.ts';
import { loadPatiently } from '../../services/patience.ts';
import * as statsCtl from '../../services/statsCtl.ts';
import { baseCompont } from '../baseCompont.ts';
import { levelsOnPage } from '../lists/levelView_list.ts';
import { MyLoadSubAssetsCtl } from '../start/MyLoadSubAssetsCtl.ts';
import { gameView_timeNode, isUnderScreen } from './gameView_timeNode.ts';
import { dealWithTip, hasTip, isTooEarly, promiseTip, TEXT_TIPS, type TipGiver } from './gameView_tips.ts';
import { fillLongScreen } from './longScreen.ts';

/** Calls that a level may offer besides its play. The host asks by these names. */
interface Capabilities extends TipGiver {
  slowDownSpeed?(): void;
  func_slowDown?(): void;
  func_addBundleTen?(): void;
  func_clean?(): void;
  check_clean?(): boolean;
  func_moveBack?(): void;
  check_moveBack?(): boolean;
  func_5Power?: unknown;
  /** The time has not begun: nobody has tried anything yet. */
  readonly isUntried?: boolean;
  stopLevelAllSound?(): void;
}
type LevelComponent = Component & Capabilities;

/** Buttons that levels ask for; all others of them are hidden. */
const OWN_TOOLS = ['btnSlowDown', 'btnAddBundleTen', 'btnClean', 'btnMoveBack'] as const;
const VIDEO_GUARD_SECONDS = 0.3;
/** Of the tip panel: two lines fit in, and around more of them there is so much room. */
const [LOWEST_PANEL, TIP_MARGIN] = [84, 10];

/** Runs one level at a time: loads it, gives it its buttons, and turns its result into a popup. */
export class gameView_content extends baseCompont {
  _curModeId = 1;
  _curDevId = -1;
  _curLevelId = 1;
  /** The player's first mistake. */
  _failTipsStr = '';
  /** How often a level was begun here. */
  plays = 0;
  /** The kind of a tip that was paid for before it could be given. */
  #owedTip: number | undefined;
  /** What this play has brought. */
  #winnings: Winnings | undefined;

  override onLoad(): void {
    super.onLoad();
    levelEvents.on('levelFailEvent', this.onLevelFailEvent, this);
    levelEvents.on('level_won', this.#keepWin, this);
    levelEvents.on('game_success2', this.onGameSuccess, this);
    levelEvents.on('zc_tips_delete', wasTold => wasTold && !this.#owedTip && this.hideTipNode(), this);
    levelEvents.on('onRestartBtn', this.onRestartBtn, this);
    levelEvents.on('onRestartBtn2', this.startGame, this);
    levelEvents.on('game_asset_download_fail', this.#offerReload, this);
    levelEvents.on('level_setFailTips', this.#keepFailTip, this);
    levelEvents.on('rewardVideo', this.#sellBoost, this);
    levelEvents.on('level_showTip', this.#showToast, this);
    this.hear('httpRequestConfigSuccess', () => this.#showWayBack());
    this.hear('gameRestart', () => this.startGame());
    this.hear('gameNextLevel', () => this.#enter());
    this.hear('gameReLoadLevel', () => this.#enter());
    this.named('toggleHideBtn').active = has('ownRules');
    this.#showWayBack();
  }

  /** While a store looks at the game there is nothing but levels. */
  #showWayBack(): void {
    this.named('btnBack').active = !ManageCtl.bmsCtl.getIsAuditing();
  }

  override start(): void {
    this.#time.isDeciding = () => this.levelComponents().some(level => level.isBusy || level.isDecided);
    const isHidden = () => this.#levelRoot?.opacity === 0; // its pictures are on their way
    this.#time.isWaiting = () => isHidden() || this.levelComponents().some(level => level.isUntried || level.isDecided);
    this.#time.level = () => this.#levelRoot;
    this.#enter();
  }

  /** Behind a popup, another screen or a video the level waits. */
  override update(): void {
    const waits = switches.level_gamePause || isUnderScreen();
    const content = this.named('contentNode');
    if (waits && !content.still) fingers.cancelAll(); // what they carry is not let go by whoever closes a popup
    if (content.still !== waits) content.still = waits;
    if (this.#owedTip && !waits) this.#giveTip(this.#owedTip);
    fillLongScreen(content);
  }

  override onDestroy(): void {
    this.#keepTip();
    super.onDestroy();
  }

  // ---- entering a level ----------------------------------------------------------------------------

  #enter(): void {
    if (this.initData2()) this.startGame();
  }

  /** Reads which level it is. False when the player is warned first. */
  initData2(): boolean {
    const { gameData, myMsgCtl } = ManageCtl;
    this._curModeId = gameData.getCurModeId();
    this._curDevId = gameData.getCurDevId();
    this._curLevelId = gameData.getCurLevelId();
    this.checkShowPath();
    if (!MyConstans.warnLeveTips.includes(this.#record?.levelType)) return true;
    myMsgCtl.emit('popup_gameWarningView', { playCb: () => this.startGame() });
    return false;
  }

  startGame(): void {
    const { gameData } = ManageCtl;
    this.#keepTip();
    const title = gameData.isPlotLvFlag ? '' : `关卡${this._curLevelId}`;
    this.write('lbLevel', gameData.isChallengeFlag ? '挑战关卡' : title);
    this.write('lbTitle', this.#record?.Name ?? '');
    const place = this.named('plate').y - (gameData.isPlotLvFlag ? 0 : 20); // alone, a line takes the middle
    for (const line of ['lbTitle', 'timeNode']) this.named(line).y = place;
    this.write('lbDevLevel', this._curDevId);
    this.named('lbDevLevel').active = ManageCtl.persistRootNode.debug;
    ManageCtl.uiManage.gotoDestroyUI('popup_flyGoldView'); // coins of the level before
    this.#time.hideTime();
    this.hideTipNode();
    this.setBtnShow();
    this.#tell('Level_Page');
    this.loadLevelPrefab();
  }

  /** Tries until the level is there, or another one is wanted. */
  async loadLevelPrefab(): Promise<void> {
    const play = ++this.plays;
    this.#winnings = undefined;
    const isWanted = () => play === this.plays && this.node.valid;
    this.named('contentNode').removeAllChildren();
    switches.game_offlineLevel = ManageCtl.bmsCtl.getIsAuditing();
    const path = `prefab/level/vulko_qiv_level${this._curDevId}`;
    // A new player may be here before the levels' code, and sees that it is on its way.
    await loadPatiently(() => MyLoadSubAssetsCtl.GetInstance().loading);
    if (!isWanted()) return;
    const prefab = await loadPatiently(() => loadPrefab('level', path), isWanted).catch(() => undefined);
    if (!prefab || !isWanted()) return;
    const root = prefab.build();
    this.named('contentNode').add(root);
    this.loadLevelDone(root);
  }

  loadLevelDone(root: Node): void {
    this.checkShowBtn();
    this._failTipsStr = '';
    const seconds = this.#record?.TimerNum ?? 0;
    if (seconds) this.#time.beginTime(seconds);
    else this.named('btnAddTime').active = false;
    this.named('lbTitle').active = !seconds;
    ManageCtl.platform.instance.startRecordCap();
    this.hideLbTime(root);
  }

  /** The host shows the time; a level's own label would be a second one. */
  hideLbTime(root: Node): void {
    const own = root.child('lbTime') ?? root.child('lblTime');
    if (own) {
      own.active = false;
      return;
    }
    const game = root.child('game');
    const hide = (parent: Node | undefined, ...names: readonly string[]) => {
      const label = names.map(name => parent?.child(name)).find(Boolean);
      if (label) label.active = false;
    };
    hide(game, 'lblTime', 'cTime', 'lbTime', 'time');
    hide(game?.child('node_ui'), 'lblTime', 'lblcTime');
  }

  get #record() {
    return ManageCtl.gameData.getLevelInfoByDevLv(this._curDevId);
  }
  get #time(): gameView_timeNode {
    return this.named('timeNode').get(gameView_timeNode)!;
  }
  getLevelComp(): LevelComponent | undefined {
    return this.levelComponents()[0];
  }
  /** Of the level that is played now. */
  levelComponents(): readonly LevelComponent[] {
    return (this.#levelRoot?.components ?? []) as readonly LevelComponent[];
  }
  get #levelRoot(): Node | undefined {
    return this.named('contentNode').children.find(node => node.valid);
  }

  // ---- the end -------------------------------------------------------------------------------------

  onGameSuccess(how?: 'skipped'): void {
    const { myMsgCtl, platform } = ManageCtl;
    if (how === 'skipped') for (const level of this.levelComponents()) level.stopLevelAllSound?.();
    this.#keepTip();
    this.hideTipNode();
    platform.instance.stopRecordCap();
    this.#tell('Level_Win');
    this.#keepWin();
    const { _curModeId: modeId, _curDevId: devLv, _curLevelId: curLevelId } = this;
    const [isSkipped, winnings] = [how === 'skipped', this.#winnings];
    if (winnings) myMsgCtl.emit('showPopup_gameWinView', { modeId, devLv, curLevelId, isSkipped, winnings });
    else this.startGame();
  }

  /** Keeps a win at once, as the player may leave before its mark or its popup. One that always plays again gets nothing. */
  #keepWin(): void {
    const { gameData } = ManageCtl;
    if (gameData.isChallengeFlag) gameData.setDailyChallengeDone();
    else if (gameData.isPlotLvFlag) gameData.setPlotDataPassById(gameData.curPlotId, this._curLevelId);
    if (has('ownRules') && gameData.getAlwaysReplay()) return;
    if (this.#winnings) return;
    this.#winnings = gameData.keepWin(this._curModeId, this._curDevId, this._curLevelId);
    const { buildId } = this.#winnings;
    if (buildId > 0) loadPicture('local', `/buildItem/${buildId}`).catch(() => {}); // the popup shows it
  }

  onLevelFailEvent(world: string, call?: () => void): void {
    this.hideTipNode();
    if (has('ownRules') && !ManageCtl.gameData.getOpenLoseView()) levelEvents.emit('onRestartBtn');
    else this.#showLost(world, call);
  }

  onRestartBtn(): void {
    const onPage = has('ownRules');
    if (onPage) this._failTipsStr = '';
    if (onPage ? ManageCtl.gameData.getOpenLoseView() : this._failTipsStr) this.#showLost();
    else this.startGame();
  }

  #showLost(world = '', revive?: () => void): void {
    const call = () => {
      this._failTipsStr = '';
      revive!();
      this.#time.leaveTime(MyConstans.num_addTime);
    };
    const failTipsStr = this._failTipsStr;
    ManageCtl.myMsgCtl.emit('showPopup_gameLoseView', { world, ...(revive && { call }), failTipsStr });
  }

  #keepFailTip(text: string): void {
    this._failTipsStr = text;
  }
  #showToast(text: string): void {
    this.toast(text);
  }
  #offerReload(): void {
    ManageCtl.myMsgCtl.emit('showPopup_reloadView');
  }

  // ---- buttons -------------------------------------------------------------------------------------

  /** A level with tools of its own needs less help. */
  checkShowBtn(): void {
    const level = this.getLevelComp();
    const own: Partial<Record<(typeof OWN_TOOLS)[number], boolean>> = {};
    let [time, tip] = [false, true];
    const isTimed = (this.#record?.TimerNum ?? 0) > 0; // whoever is short of time is not helped by slowness
    if (!isTimed && (level?.slowDownSpeed || level?.func_slowDown)) own.btnSlowDown = true;
    else if (level?.func_addBundleTen) own.btnAddBundleTen = true;
    else if (level?.func_clean) [own.btnClean, own.btnMoveBack, tip] = [true, level.func_moveBack !== undefined, false];
    else if (level?.func_5Power) tip = false;
    else time = true;
    for (const name of OWN_TOOLS) this.named(name).active = own[name] ?? false;
    this.named('btnAddTime').active = time;
    this.named('btnTip').active = tip;
  }

  /** Shows that a tip costs a tip prop, while the player has some. */
  setBtnShow(): void {
    this.named('propTipNode').active = this.#tipProps > 0;
    this.write('lbPropTip', upTo(99, this.#tipProps));
  }
  get #tipProps(): number {
    return ManageCtl.gameData.getPropCountById(MyConstans.propId.tip);
  }

  btnClick_back(click: Click): void {
    if (this.accepts(click)) ManageCtl.myMsgCtl.emit('showPopup_gameBackView');
  }
  btnClick_addTime(click: Click): void {
    this.#sell(click, 'addtime', () => {
      this.#tell('Level_AddTime');
      ManageCtl.myMsgCtl.emit('addGameTime', MyConstans.num_addTime);
      this.toast('加时成功');
    });
  }
  /** Also past a level that does not come. */
  btnClick_skip(click: Click): void {
    if (!this.accepts(click, VIDEO_GUARD_SECONDS)) return;
    this.#playVideo('skip', () => levelEvents.emit('game_success2', 'skipped'));
  }
  btnClick_slowDown(click: Click): void {
    this.#sell(click, 'slowDown', () => {
      const level = this.getLevelComp();
      level?.slowDownSpeed?.();
      level?.func_slowDown?.();
      this.named('btnSlowDown').active = false;
      this.toast('减速成功');
    });
  }
  btnClick_addTen(click: Click): void {
    this.#sell(click, 'addTen', () => {
      this.getLevelComp()?.func_addBundleTen?.();
      this.toast('添加成功');
    });
  }
  btnClick_clean(click: Click): void {
    const isPossible = () => this.getLevelComp()?.check_clean?.() !== false;
    this.#sell(click, 'clean', () => this.getLevelComp()?.func_clean?.(), isPossible);
  }
  btnClick_moveBack(click: Click): void {
    const isPossible = () => this.getLevelComp()?.check_moveBack?.() !== false;
    this.#sell(click, 'moveBack', () => this.getLevelComp()?.func_moveBack?.(), isPossible);
  }
  btnClick_tip(click: Click): void {
    if (!this.accepts(click, VIDEO_GUARD_SECONDS)) return;
    const levels = this.levelComponents();
    const type = this.#record?.TipsType ?? TEXT_TIPS;
    if (levels.length === 0) return; // it is still on its way
    if (!hasTip(levels, type)) this.toast('暂无提示');
    else if (type === TEXT_TIPS && levels.some(level => level.func_getTips && !level.tipHelper && !level.helper))
      console.warn('## 提示未初始化');
    else if (!this.named('tipNode').active && !this.#owedTip) this.#payForTip(() => this.#giveTip(type));
    else if (!this.#owedTip) this.#tellTip(type); // it is paid for as long as its words stand
  }
  #tellTip(type: number): boolean {
    return dealWithTip(this, this.levelComponents(), type, () => this.#tell('Level_Tips'));
  }
  /** Gives what was paid for, as soon as something can be done. */
  #giveTip(type: number): void {
    const waits = isTooEarly(this.levelComponents(), type);
    if (waits && !this.#owedTip) promiseTip(this, type, () => this.#owedTip !== undefined);
    this.#owedTip = type;
    if (waits) return;
    if (this.#tellTip(type)) this.#owedTip = undefined;
    else {
      this.#keepTip();
      this.hideTipNode();
      this.setBtnShow();
    }
  }
  /** One that has come to nothing can be had another time. */
  #keepTip(): void {
    if (this.#owedTip) ManageCtl.gameData.addPropById(MyConstans.propId.tip, 1);
    this.#owedTip = undefined;
  }
  #payForTip(help: () => void): void {
    if (this.#tipProps === 0) {
      this.#playVideo('tip', help, () => this.#canBeHelped);
      return;
    }
    ManageCtl.gameData.addPropById(MyConstans.propId.tip, -1);
    this.setBtnShow();
    help();
  }

  #sell(click: Click, scene: string, help: () => void, isPossible = () => true): void {
    if (!this.accepts(click, VIDEO_GUARD_SECONDS)) return;
    if (this.#canBeHelped && isPossible()) this.#playVideo(scene, help, () => this.#canBeHelped);
    else this.toast('暂不可用');
  }
  /** A level is there, and neither won nor lost. */
  get #canBeHelped(): boolean {
    const levels = this.levelComponents();
    return levels.length > 0 && !levels.some(level => level.isDecided);
  }
  /** A late video may find the level won, or another one in its place. */
  #playVideo(scene: string, reward: () => void, isWanted = () => true): void {
    const level = this.#told;
    const isStillPlayed = () =>
      this.node.valid && this._curDevId === level.devid && !ManageCtl.uiManage.live('popup_gameWinView');
    ManageCtl.playVideo(() => {
      statsCtl.sendEventShuShu('reward_btn', { ...level, scene });
      if (isStillPlayed() && isWanted()) return reward();
      ManageCtl.payForLater();
      if (this.node.valid) this.setBtnShow();
    });
  }
  /** For a level that sells its own helps: each belongs to the play in which it was asked for. */
  #sellBoost(help: () => void, name: string): void {
    const level = this.#levelRoot;
    this.#playVideo(name, help, () => level === this.#levelRoot && this.#canBeHelped);
  }
  /** The level as statistics know it. */
  get #told() {
    return { mode: this._curModeId, devid: this._curDevId, lv: this._curLevelId };
  }
  #tell(event: string): void {
    statsCtl.sendEventShuShu(event, this.#told);
  }

  // ---- the tip panel -------------------------------------------------------------------------------

  /** Its upper edge stays, and it grows with what it says. The task's plate, which would look out below, goes meanwhile. */
  showTipNode(text: string): void {
    const panel = this.named('tipNode');
    panel.active = true;
    this.#showTaskPlate(false);
    this.write('lbTip', text);
    const height = Math.max(LOWEST_PANEL, this.named('lbTip').height + TIP_MARGIN);
    panel.y -= (height - panel.height) / 2;
    panel.height = height;
  }
  hideTipNode(): void {
    this.named('tipNode').active = false;
    this.#showTaskPlate(true);
  }
  #showTaskPlate(isShown: boolean): void {
    const plate = this.#levelRoot?.child('titlePlate');
    if (plate) plate.active = isShown;
  }

  // ---- ad-free pages -------------------------------------------------------------------------------

  click_hideBtnToogle(toggle: Node): void {
    const isHidden = toggle.get(Toggle)?.checked === true;
    const tools = ['btnAddTime', 'btnTip', 'btnSkip'].map(name => this.named(name));
    for (const node of [...tools, toggle]) node.opacity = isHidden ? 0 : 255;
    for (const tool of tools) tool.get(Button)!.enabled = !isHidden; // what lies beneath takes the touches
  }

  /** Where in the lists this level stands. */
  async checkShowPath(): Promise<void> {
    this.named('pathNode').active = false;
    if (!has('ownRules') || !ManageCtl.gameData.getShowPath()) return;
    const { _curModeId: mode, _curLevelId: place } = this;
    const row = await myJsonCtl.getJsonInfoByKey('type_config', String(mode));
    if (!this.node.valid) return;
    const end = `第${Math.ceil(place / levelsOnPage())}页→${this.#record?.Name ?? ''}`;
    const name = (row as { Name?: string } | undefined)?.Name ?? '';
    const start = mode === -1 ? '所有关卡→' : mode === 1 ? `主线→${name}→` : `主线→主题关卡→${name}→`;
    this.named('pathNode').active = true;
    this.write('lbPath', start + end);
  }
}
