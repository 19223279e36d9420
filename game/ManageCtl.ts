// Where everybody finds everybody else.

import { levelEvents } from './common/levelEvents.ts';
import { switches } from './common/switches.ts';
import type { gameData } from './data/gameData.ts';
import type { jsonName } from './data/jsonName.ts';
import { type AgainOptions, player, type RewardCode } from './MyPlatform/Host.ts';
import type { MyPlatform } from './MyPlatform/MyPlatform.ts';
import { has, MyConstans, targetName } from './SdkConfig.ts';
import type { myPersistRootNode } from './screens/myPersistRootNode.ts';
import type { UIManage } from './screens/parts/UIManage.ts';
import type { AudioManager } from './services/AudioManager.ts';
import type { BmsCtl } from './services/BmsCtl.ts';
import type * as MyAdCtl from './services/MyAdCtl.ts';
import type { MyMsgCtl } from './services/MyMsgCtl.ts';
import { notices } from './services/notices.ts';

/** Those who are there from the start to the end. They know the manager too, so it is given them instead of importing them. */
interface Singletons {
  readonly myMsgCtl: MyMsgCtl;
  readonly uiManage: UIManage;
  readonly gameData: gameData;
  readonly audioManager: AudioManager;
  readonly bmsCtl: BmsCtl;
  readonly platform: typeof MyPlatform;
  readonly ads: Pick<typeof MyAdCtl, 'playVideo' | 'playVideoAgain'>;
  /** Where the host lets nobody play without a login: the player's data belongs to it. */
  readonly login?: { readonly loginSuccessFlag: boolean; login(): void } | undefined;
}

class GameManager {
  declare myMsgCtl: MyMsgCtl;
  declare uiManage: UIManage;
  declare gameData: gameData;
  declare audioManager: AudioManager;
  declare bmsCtl: BmsCtl;
  declare platform: typeof MyPlatform;
  declare ads: Singletons['ads'];
  declare login: Singletons['login'];
  pauseCount = 0;
  #hasLoaded = false;

  // ---- start-up ------------------------------------------------------------------------------------

  init(singletons: Singletons): void {
    singletons.platform.instance.init(switches.splashCustomPlatform); // the others may ask the host already
    Object.assign(this, singletons);
    this.#hasLoaded = false;
    const { gameData } = singletons;
    Object.assign(player, {
      orderOfLevels: () => ({ leveltype1: gameData.getLastType1Name(), type1order: gameData.type1order }),
      noteFavourite: () => gameData.setFlagData(`${MyConstans.projectName}_favoriteDone`, {}),
    });
    this.loadData();
  }

  /** Reads the saved progress, once; where a login is needed, only after it. */
  loadData(): void {
    if (this.#hasLoaded || this.login?.loginSuccessFlag === false) return;
    this.#hasLoaded = true;
    this.gameData.loadData();
    this.gameData.addOpenGameCount();
    this.gameData.applySwitches();
  }

  /** Toasts and the sound of buttons. */
  get persistRootNode(): myPersistRootNode {
    return notices.root as myPersistRootNode;
  }

  // ---- lists of levels -----------------------------------------------------------------------------

  /** The table that lists the levels of a mode; "" for an unknown mode. */
  getModeNameByModeId(modeId: number): jsonName | '' {
    return this.gameData.getModeNameByModeId(modeId);
  }

  // ---- rewards for videos --------------------------------------------------------------------------

  /** Calls back when the video was watched to its end, and only then. */
  playVideo(watched?: (done: true) => void): void {
    this.gamePause();
    this.ads.playVideo(code => this.#answer(code, () => watched?.(true)));
  }

  /** The same where a player may go on watching: calls back with the number of rewards. */
  playVideoAgain(watched?: (count: number) => void, options: AgainOptions = {}): void {
    this.gamePause();
    this.ads.playVideoAgain((code, count) => this.#answer(code, () => watched?.(count || 1)), options);
  }

  /** For a video that came too late for what it was to bring. */
  payForLater(prop: keyof typeof MyConstans.propId = 'tip'): void {
    this.gameData.addPropById(MyConstans.propId[prop], 1);
    this.persistRootNode.showTipsUI(`广告来晚了，补您${prop === 'tip' ? '免费提示' : '解锁道具'}x1`, 2);
  }

  #answer(code: RewardCode, reward: () => void): void {
    try {
      if (code === 0) reward();
      else if (code === 1) this.persistRootNode.showTipsUI('播放中途退出');
      else if (code !== -2) this.persistRootNode.showTipsUI('暂无广告，敬请期待');
    } finally {
      this.gameResume();
    }
  }

  // ---- pausing: a word to levels and their countdown; the frames go on -----------------------------

  gamePause(): void {
    this.pauseCount++;
    console.info('## pauseCount: ', this.pauseCount);
    levelEvents.emit('dexo_pause_game');
  }

  gameResume(): void {
    this.pauseCount = Math.max(0, this.pauseCount - 1);
    console.info('## pauseCount: ', this.pauseCount);
    levelEvents.emit('dexo_resume_game');
  }

  resetPauseCount(): void {
    this.pauseCount = 0;
  }

  // ---- groups of builds; a rule that differs between them has a row in SdkConfig.ts, and `has` asks for it ----

  isKS = (): boolean => targetName().startsWith('KS');
  isZJTD = (): boolean => has('sideBarTask');
  isBilibili = (): boolean => targetName().startsWith('Bilibili');
  sameToVazevER = (): boolean => has('newerRules');
  showBuildPlatform = (): boolean => has('home');
}

export const ManageCtl = new GameManager();
