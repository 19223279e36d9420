/*
 * Runs the screen with the levels of one mode: it decides which buttons this host and mode get,
 * and turns a tap on a card into a level, a popup or a notice. onLoad subscribes to the game's
 * messages and arranges the shortcuts, start then sets music and switches and loads the levels;
 * paging, search and the cards come from the base class. Changing the mode does not alter the
 * screen in place: the mode is stored, the screen destroyed and a new one asked for. Many steps
 * wait for a table, a video or a share, so they check that the node still exists before touching
 * it.
 */
import { tween } from '../../../engine/tween.ts';
import { type Click, Layout, Toggle } from '../../../engine/widgets/index.ts';
import { giveSteps } from '../../data/allLevels.ts';
import { myJsonCtl } from '../../data/myJsonCtl.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import { callShell } from '../../MyPlatform/shell.ts';
import { has, MODE_BY_VIDEOS, MyConstans } from '../../SdkConfig.ts';
import * as MyAdCtl from '../../services/MyAdCtl.ts';
import { sendEventShuShu } from '../../services/statsCtl.ts';
import { MyLoadSubAssetsCtl } from '../start/MyLoadSubAssetsCtl.ts';
import { openFirstLevels } from './firstLevels.ts';
import { checkShowHotView } from './levelView_hot.ts';
import { canReplay } from './levelView_levelItemNode.ts';
import { levelView_list } from './levelView_list.ts';
import { playLevel } from './levelView_play.ts';

/**
 * Used for the notice alone. When the mode really opens is decided by addModeUnlockByModeId, so
 * the two have to agree.
 */
const VIDEOS_TO_OPEN_IT = 3;

const [ROW_WIDTH, SHORTCUT_WIDTH] = [736, 120];

/**
 * A function, so that projectName is read at the moment of use and not when the module loads.
 */
const sharedFlag = () => `${MyConstans.projectName}_shareUnlock`;

/** The levels of the current mode, and what opens more of them. */
export class levelView extends levelView_list {
  override onLoad(): void {
    super.onLoad();
    this.hear('clickLevelItem', this.#choose);
    // A tap on the circle of a card changes the queue. The cards are then drawn again, because one
    // mark more or less can change the numbers on the others.
    this.hear('clickLevelItemResetLv', (modeId, devLv, levelId) => {
      ManageCtl.gameData.addResetLvArr(modeId, devLv, levelId);
      this.refreshItems();
    });
    this.hear('unlockAllLvDone', this.refreshItems);
    this.hear('ksShareDone', this.#showShortcuts);
    this.hear('signInDone', this.#showShortcuts);
    this.hear('newDay', this.#showShortcuts);
    this.#showShortcuts();
    this.named('shortcuts').on('resized', () => this.#arrangeShortcuts()); // some come and go by themselves
    checkShowHotView(() => this.node.valid);
    this.#offerFeed();
    this.#checkInsertAd();
  }

  override start(): void {
    const { audioManager, gameData } = ManageCtl;
    audioManager.pauseBGM();
    audioManager.PlayBGM(has('musicOfMode5') && this._curModeId === 5 ? 'a_bg2' : 'a_homeBg');
    gameData.showBgmFlag = true;
    const isReplaying = canReplay() && gameData.getResetLvFlag() === 1;
    this.named('toggleResetLv').get(Toggle)!.checked = isReplaying;
    this.named('resetLvViewNode').active = isReplaying;
    for (const name of ['lbTestNode', 'removeAdNode']) this.named(name).active = has('adFree');
    // Not awaited: the name of the mode may arrive later, while the levels already load.
    this.#setUp();
    this.loadLevels();
  }

  // ---- what there is -----------------------------------------------------------------------------------

  async #setUp(): Promise<void> {
    const isByVideos = this._curModeId === MODE_BY_VIDEOS;
    // At most one of the two unlock buttons is shown, since this one requires that multipleRewards
    // is absent and the next that it is there.
    this.named('btnUnlockAllLv').active = !has('opensOneByOne') && !has('multipleRewards') && !isByVideos;
    this.named('btnUnlockAllLvKs').active = has('multipleRewards');
    this.named('btnMain').active = !isByVideos;
    this.named('btnBack').active = isByVideos;
    const wobble = tween(this.named('btnMode6'));
    // Four turns of 0.15 seconds end at angle 0, where the next round begins, so the wobble
    // repeats without a jump.
    for (const angle of [10, 0, -10, 0]) wobble.to(0.15, { angle });
    wobble.forever().start();
    const mode = await myJsonCtl.getJsonInfoByKey('type_config', this._curModeId);
    // The screen may have been closed while the table was loading. A mode without a row gets the
    // name for all levels.
    if (this.node.valid) this.write('lbModeName', mode?.Name ?? '全部关卡');
  }

  #showShortcuts(): void {
    const { gameData } = ManageCtl;
    const shown: Readonly<Record<string, boolean>> = {
      btnMode6: has('newerRules') && this._curModeId !== MODE_BY_VIDEOS,
      mode6Video: gameData.getModeUnlockByModeId(MODE_BY_VIDEOS).unlock !== 1,
      btnShare: has('sharesForSteps') && !gameData.getFlagData(sharedFlag()),
      btnPrivate: has('privacyButton'),
      changeBtn: has('tenPages'),
      toggleResetLv: canReplay(),
      btnSignIn: true,
      signInRedNode: gameData.getSignInInfo().done !== 1,
    };
    // Each name has to exist in the scene, including the two that lie inside a button. Called
    // again whenever a sign-in, a share, a video or a new day may have changed an answer.
    for (const [name, isShown] of Object.entries(shown)) this.named(name).active = isShown;
  }

  #arrangeShortcuts(): void {
    const row = this.named('shortcuts');
    const count = row.children.filter(({ active }) => active).length;
    const layout = row.get(Layout)!;
    // Four shortcuts would leave room for 64 each and get the limit of 30; five get (736 - 600) /
    // 5 = 27.2. From seven on the result is negative, and they overlap instead of leaving the row.
    layout.spacingX = Math.min(30, (ROW_WIDTH - count * SHORTCUT_WIDTH) / count);
    layout.arrange();
  }

  /** Once in a run, and only after a level. */
  #offerFeed(): void {
    const { gameData, platform } = ManageCtl;
    const flag = `${MyConstans.projectName}_firstShoLevelView2`;
    if (!gameData.firstShowLevelView || gameData.getNotSaveFlagData(flag)) return;
    platform.instance.requestFeedSubscribe();
    gameData.setNotSaveFlagData(flag);
  }

  /** An advertisement after every so many levels that were left, but not for beginners. */
  #checkInsertAd(): void {
    const { gameData, bmsCtl } = ManageCtl;
    const [passed, returns] = bmsCtl.getConditionValueByType('ReturnHomeAD').map(Number);
    if (passed === undefined || returns === undefined || (passed === 0 && returns === 0)) return;
    const isBeginner = gameData.getPassLvCount() < passed;
    // With the values 5 and 3, a player with fewer than five levels passed has the count set back
    // to 0 at each list, so the first advertisement comes three returns after that at the
    // earliest. Two zeros switch this off.
    if (!isBeginner && gameData.gameBackLevelViewCount < returns) return;
    gameData.gameBackLevelViewCount = 0;
    if (!isBeginner) MyAdCtl.showInsertAd();
  }

  // ---- levels ------------------------------------------------------------------------------------------

  async #choose(devLv: number, levelId: number, isOpen: boolean): Promise<void> {
    if (this.pages.isScroll()) {
      console.info('## 滚动中不能点击');
      return;
    }
    if (!MyLoadSubAssetsCtl.GetInstance().isLoadSubDone()) {
      this.toast('关卡加载中，请稍后重试');
      return;
    }
    if (!isOpen) await openFirstLevels(); // nobody watches a video for what is free elsewhere
    // The tables may have taken a while, and the player may have left. The lock is then asked
    // again, because the call above can have opened this very level.
    if (!this.node.valid) return;
    if (isOpen || ManageCtl.gameData.checkDevLvIsUnlock(devLv)) playLevel({ devLv, levelId });
    else ManageCtl.myMsgCtl.emit('showPopup_unlockLvView', { devLv, levelId });
  }

  toggle_resetLv(): void {
    const isOn = this.named('toggleResetLv').get(Toggle)!.checked;
    ManageCtl.gameData.setResetLvFlag(Number(isOn));
    this.named('resetLvViewNode').active = isOn;
    this.refreshItems();
  }

  btnClick_change(click: Click): void {
    if (this.accepts(click, 0.3)) this.pages.nextTenPage();
  }

  // ---- other modes -------------------------------------------------------------------------------------

  btnClick_main(click: Click): void {
    if (this.accepts(click)) ManageCtl.myMsgCtl.emit('showMainView');
  }

  btnClick_back(click: Click): void {
    if (this.accepts(click)) this.#open(1);
  }

  btnClick_mode6(click: Click): void {
    if (!this.accepts(click)) return;
    if (ManageCtl.gameData.getModeUnlockByModeId(MODE_BY_VIDEOS).unlock === 1) this.#open(MODE_BY_VIDEOS);
    else ManageCtl.playVideo(() => this.#countVideo());
  }

  #countVideo(): void {
    const { gameData } = ManageCtl;
    sendEventShuShu('reward_btn', { mode: MODE_BY_VIDEOS, devid: -1, lv: -1, scene: 'unlockmode' });
    // True means that this video was the last one needed. The notices appear even if the screen
    // has gone; opening the mode does not.
    if (gameData.addModeUnlockByModeId(MODE_BY_VIDEOS, 1)) {
      this.toast('解锁成功');
      if (this.node.valid) this.#open(MODE_BY_VIDEOS);
      return;
    }
    const { count } = gameData.getModeUnlockByModeId(MODE_BY_VIDEOS);
    this.toast(`已看${count}个视频，还差${VIDEOS_TO_OPEN_IT - count}个视频解锁`);
    if (this.node.valid) this.#showShortcuts();
  }

  #open(modeId: number): void {
    const { gameData, uiManage, myMsgCtl } = ManageCtl;
    gameData.setCurModeId(modeId);
    gameData.setCurLevelId(1);
    // Both screens have to go before the message, so that the list is built anew for the stored
    // mode.
    for (const name of ['levelView', 'levelView2']) uiManage.gotoDestroyUI(name);
    myMsgCtl.emit('showLevelView', { modeId });
  }

  // ---- popups ------------------------------------------------------------------------------------------

  btnClick_signIn(click: Click): void {
    if (this.accepts(click)) ManageCtl.myMsgCtl.emit('showSginInView');
  }

  btnClick_share(click: Click): void {
    if (!this.accepts(click)) return;
    const { platform, gameData } = ManageCtl;
    platform.instance.share(code => {
      // A code other than 0 gives nothing. The flag is checked again and set before the reward, so
      // a second answer cannot give another step.
      if (code !== 0 || gameData.getFlagData(sharedFlag())) return;
      gameData.setFlagData(sharedFlag(), {});
      if (this.node.valid) this.#showShortcuts();
      giveSteps(1);
    });
  }

  btnClick_privacy(click: Click): void {
    if (!this.accepts(click, 0.3)) return;
    if (has('privacyByApp')) {
      callShell('AppActivity', 'lookPrivacyPolicy');
    } else if (has('privacyByPopup')) {
      ManageCtl.myMsgCtl.emit('showPrivacyPolicyView', { showPrivacyPanelFlag: true, showUserPanelFlag: false });
    }
  }
}
