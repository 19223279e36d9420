// Where everybody finds everybody else.

import { random } from '../engine/random.ts';
import type { AudioManager } from './common/AudioManager/AudioManager.ts';
import type { BmsCtl } from './common/BmsCtl.ts';
import { levelEvents } from './common/levelEvents.ts';
import type * as MyAdCtl from './common/MyAdCtl.ts';
import type { MyMsgCtl } from './common/MyMsgCtl.ts';
import { switches } from './common/switches.ts';
import type { UIManage } from './common/uiManage/UIManage.ts';
import type { jsonName } from './config/jsonName.ts';
import type { gameData } from './data/gameData.ts';
import { type AgainOptions, player, type RewardCode } from './MyPlatform/Host.ts';
import type { MyPlatform } from './MyPlatform/MyPlatform.ts';
import type { myPersistRootNode } from './myPersistRootNode.ts';
import { isTarget, MyConstans, PLATFORM, type Target } from './SdkConfig.ts';

/** Those who are there from the start to the end. They know the manager too, so it is given them instead of importing them. */
export interface Singletons {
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

/** Builds that share the newer rules: a first start in the first level, the special mode, other steps to unlock. */
const NEWER_RULES: readonly Target[] = [
  'ZJTD_morul',
  'WX_sunoba',
  'ANDROID_morul',
  'ANDROID_taptap_morul',
  'MangoTV',
  'ZJTD_kepla',
  'ZJTD_pamor',
  'KS_sarevin',
  'KS_sunoba',
  'KS_dasop',
  'ZJTD_dasop',
  'WX_fenik',
  'WX_262mep',
  'KS_tusol',
  'KS_rimek',
  'KS_belox',
  'KS_quram',
  'IOS_HW',
  'IOS',
];
/** Builds whose players furnish a home, besides those of one host. */
const WITH_HOME: readonly Target[] = [
  'ZJTD_morul',
  'WX_sunoba',
  'ANDROID_morul',
  'ANDROID_taptap_morul',
  'MangoTV',
  'ZJTD_pamor',
  'ZJTD_lirum',
  'ZJTD_kepla',
  'H5_NO_ADS_morul',
  'H5_NO_ADS_morul_clean',
  'H5_NO_ADS_fenik_clean',
  'H5_NO_ADS_lirum',
  'H5_NO_ADS_kepla',
  'WX_fenik',
  'WX_262mep',
  'IOS_HW',
  'IOS',
];
const PAGES_IN_THREE_ORDERS: readonly Target[] = [
  'ZJTD_lirum',
  'ZJTD_kepla',
  'H5_NO_ADS_morul',
  'H5_NO_ADS_morul_clean',
  'H5_NO_ADS_fenik_clean',
  'H5_NO_ADS_lirum',
  'H5_NO_ADS_kepla',
];

const THREE_ORDERS = ['type1_0', 'type1_1', 'type1_2'] as const;
const SEVEN_LISTS = ['type1', 'type1_1', 'type1_2', 'type1_3', 'type1_4', 'type1_5', 'type1_6'] as const;

class GameManager {
  /** Toasts and the sound of buttons. */
  declare persistRootNode: myPersistRootNode;
  declare myMsgCtl: MyMsgCtl;
  declare uiManage: UIManage;
  declare gameData: gameData;
  declare audioManager: AudioManager;
  declare bmsCtl: BmsCtl;
  declare platform: typeof MyPlatform;
  declare ads: Singletons['ads'];
  declare login: Singletons['login'];
  pauseCount = 0;
  #loadedAfterLogin = false;

  // ---- start-up ------------------------------------------------------------------------------------

  init(singletons: Singletons): void {
    singletons.platform.instance.init(switches.splashCustomPlatform); // the others may ask the host already
    Object.assign(this, singletons);
    const { gameData } = singletons;
    Object.assign(player, {
      orderOfLevels: () => ({ leveltype1: gameData.getLastType1Name(), type1order: gameData.type1order }),
      noteFavourite: () => gameData.setFlagData(`${MyConstans.projectName}_favoriteDone`, {}),
    });
    this.loadData();
  }

  /** Reads the saved progress; where a login is needed, only after it, and once. */
  loadData(): void {
    if (this.login) {
      if (!this.login.loginSuccessFlag || this.#loadedAfterLogin) return;
      this.#loadedAfterLogin = true;
    }
    this.gameData.loadData();
    this.gameData.addOpenGameCount();
    this.gameData.applySwitches();
  }

  setMyPersistRootNode(node: myPersistRootNode): void {
    this.persistRootNode = node;
  }

  // ---- lists of levels -----------------------------------------------------------------------------

  /** The table that lists the levels of a mode; "" for an unknown mode. */
  getModeNameByModeId(modeId: number): jsonName | '' {
    if (modeId === -1) return 'all';
    if (modeId === 1) return this.#hasThreeOrders ? this.#orderOfThree() : this.#listOfSeven();
    return ([2, 3, 4, 5, 6, 7] as const).includes(modeId as 2) ? `type${modeId as 2}` : '';
  }

  get #hasThreeOrders(): boolean {
    return this.sameToVazevER() || this.isKS() || this.isBilibili() || isTarget(...PAGES_IN_THREE_ORDERS);
  }

  /** A player keeps the order that chance gave him, until a new version of the game. */
  #orderOfThree(): jsonName {
    const { gameData, bmsCtl, platform } = this;
    const key = `${MyConstans.projectName}_getRandomType2`;
    const drawn = gameData.getFlagData(key) as { version: string; typeName: jsonName; type1order: number } | undefined;
    if (drawn) {
      gameData.type1order = drawn.type1order;
      if (drawn.version === platform.BMS_VERSION && isOneOf(THREE_ORDERS, drawn.typeName)) return drawn.typeName;
      gameData.setFlagData(key);
    }
    const weights = bmsCtl.getConditionValueByType('type1order');
    const chosen = Array.isArray(weights) && weights.length > 2 ? drawByWeight(weights.slice(0, 3)) : undefined;
    if (chosen !== undefined) gameData.type1order = chosen;
    const typeName = THREE_ORDERS[chosen ?? 0]!;
    if (bmsCtl.getRequestConfigSuccess()) {
      gameData.setLastType1Name(typeName);
      gameData.setFlagData(key, { version: platform.BMS_VERSION, typeName, type1order: gameData.type1order });
    }
    return typeName;
  }

  #listOfSeven(): jsonName {
    const { gameData, bmsCtl } = this;
    const key = `${MyConstans.projectName}_getRandomType`;
    const last = gameData.getLastType1Name();
    if (isOneOf(SEVEN_LISTS, last)) return last;
    if (last) gameData.setFlagData(key);
    const weights = SEVEN_LISTS.map(name => bmsCtl.getConditionValueByType(`${name}weight`));
    const typeName = SEVEN_LISTS[drawByWeight(weights) ?? 0]!;
    if (bmsCtl.getRequestConfigSuccess() && !gameData.getFlagData(key)) {
      gameData.setLastType1Name(typeName);
      gameData.setFlagData(key, {});
    }
    return typeName;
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
    levelEvents.emit('dexo_pause_game');
  }

  gameResume(): void {
    this.pauseCount = Math.max(0, this.pauseCount - 1);
    levelEvents.emit('dexo_resume_game');
  }

  resetPauseCount(): void {
    this.pauseCount = 0;
  }

  // ---- groups of build targets ---------------------------------------------------------------------

  isKS(): boolean {
    return PLATFORM[MyConstans.getCustomPlatform()]!.startsWith('KS');
  }
  isZJTD(): boolean {
    return isTarget('ZJTD', 'ZJTD_morul', 'ZJTD_pamor', 'ZJTD_dasop', 'ZJTD_kepla');
  }
  isBilibili(): boolean {
    return isTarget('Bilibili', 'Bilibili_sunoba');
  }
  sameToVazevER(): boolean {
    return isTarget(...NEWER_RULES);
  }
  showBuildPlatform(): boolean {
    return isTarget(...WITH_HOME) || this.isKS();
  }
}

export const ManageCtl = new GameManager();

const isOneOf = <T extends string>(names: readonly T[], name: string): name is T => names.includes(name as T);

/** The place of one of the weights, or nothing when all are zero. Servers may send texts, and nonsense. */
function drawByWeight(weights: readonly unknown[]): number | undefined {
  const sizes = weights.map(weight => Math.max(0, Number(weight) || 0));
  let rest = random() * sizes.reduce((sum, size) => sum + size, 0);
  const place = sizes.findIndex(size => (rest -= size) < 0);
  return place < 0 ? undefined : place;
}
