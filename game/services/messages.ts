// Messages between screens, popups and managers, with their words. A new message is a row here.

import type { Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';

const saying = <Words extends unknown[] = []>() => [] as unknown as Words;

/** A level of a list: its BaseID, and its place in the list counted from 1. */
interface LevelPlace {
  readonly devLv: number;
  readonly levelId: number;
}

export interface NextLevel {
  /** The mode to change to, or -1 to stay. */
  readonly nextModeId: number;
  /** -1 when nothing follows. */
  readonly devLv: number;
  /** Its place in the list, where that is not the next one. */
  readonly reInLv?: number;
}

/** What a won level has brought. It is kept by then. */
export interface Winnings {
  /** Passed for the first time. */
  readonly isNew: boolean;
  readonly gold: number;
  /** The piece of the home that this pass has brought closer. */
  readonly buildId: number;
  /** Known once the tables have told it. */
  readonly next: Promise<NextLevel>;
}

/** Where the player comes from, if not from the main line. */
export interface LevelListRecord {
  readonly modeId?: number;
  readonly showChallenge?: boolean;
  readonly showPlotLv?: boolean;
  readonly plotId?: number;
}

const MESSAGES = {
  httpRequestConfigSuccess: saying(),

  // ---- asks for a screen; the words become the screen's record
  showMainView: saying(),
  showLevelView: saying<[record?: LevelListRecord]>(),
  /** The level to play stands in the saved progress: `setCurModeId`, `setCurDevId` and `setCurLevelId` come first. */
  showGameView: saying(),
  showBuildView: saying(),
  showPlotView: saying(),
  showPopup_setView: saying(),
  showPopup_unlockLvView: saying<[record: LevelPlace]>(),
  showPopup_unlockAllLvView: saying(),
  showPopup_welfareLimitedView: saying(),
  showPopup_welfareLimitedView_bl: saying(),
  showPopup_hotView: saying<[record: LevelPlace & { readonly modeId: number }]>(),
  showPopup_inviteView: saying(),
  showPrivacyPolicyView:
    saying<[record: { readonly showPrivacyPanelFlag: boolean; readonly showUserPanelFlag: boolean }]>(),
  showPopup_buildTipView: saying<[record: { readonly id: number; readonly unlock: number }]>(),
  showPopup_limitedTimePackView: saying(),
  showPopup_inGameKSView: saying(),
  showPopup_exchangeView: saying(),
  showPopup_loveShopView: saying(),
  showFlyGoldView:
    saying<
      [
        record: {
          readonly flyGoldKindArr: readonly number[];
          /** On the screen. */
          readonly targetNodePosArr: readonly Point[];
          readonly countArr: readonly number[];
        },
      ]
    >(),
  showDailychallengeView: saying(),
  showPopup_taskView: saying(),
  showPopup_plotLevelView: saying<[record: { readonly plotId: number }]>(),
  showSginInView: saying(),
  showPopup_favoriteWxView: saying(),
  showPopup_ratingView: saying(),

  // ---- the same, for popups over a level
  showPopup_gameTimeOutView: saying(),
  showPopup_gameBackView: saying(),
  showPopup_gameLoseView:
    saying<[record: { readonly world: string; readonly call?: () => void; readonly failTipsStr: string }]>(),
  showPopup_gameWinView:
    saying<
      [
        record: {
          readonly modeId: number;
          readonly devLv: number;
          readonly curLevelId: number;
          readonly isSkipped?: boolean;
          readonly winnings?: Winnings;
        },
      ]
    >(),
  popup_gameWarningView: saying<[record: { readonly playCb: () => void }]>(),
  showpopup_gameTipView: saying(),
  showPopup_reloadView: saying(),

  // ---- an item of a list was tapped
  clickModeItem: saying<[modeId: number]>(),
  clickLevelItem: saying<[devLv: number, levelId: number, unlocked: boolean]>(),
  clickLevelItemResetLv: saying<[modeId: number, devLv: number, levelId: number]>(),
  clickPlotItem: saying<[plotId: number]>(),
  setMainPage: saying<[tab: 'btnBuild' | 'btnPlot' | 'btnLevel' | 'btnDailychallenge' | 'btnTask']>(),

  // ---- something was given or finished: badges, counters and buttons look again
  unlockAllLvDone: saying(),
  getWelfareLimitedDone: saying(),
  getInviteDone: saying(),
  loadServerDataDone: saying(),
  ksShareDone: saying(),
  getAddHomeBlAwardDone: saying(),
  getLimitedTimePackDone: saying(),
  getInGameKsDone: saying(),
  getTaskDone: saying<[item: Node, kind: number]>(),
  signInDone: saying(),
  /** What can be had once a day is there again. */
  newDay: saying(),
  doneInGameTask: saying(),
  updateLoveCount: saying(),
  updateGoldCount: saying(),

  // ---- to whoever runs the level
  addGameTime: saying<[seconds: number]>(),
  gameRestart: saying(),
  gameNextLevel: saying(),
  gameReLoadLevel: saying(),
};

export type Messages = typeof MESSAGES;
export type Message = keyof Messages;

const names = Object.fromEntries(Object.keys(MESSAGES).map(name => [name, name])) as { [M in Message]: M };
const { popup_gameWarningView: showpopup_gameWarningView, ...others } = names;

/** The messages by name; one is sent under another text than its name. */
export const msg = { ...others, showpopup_gameWarningView } as const;
