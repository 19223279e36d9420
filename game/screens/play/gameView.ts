import { switches } from '../../common/switches.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import { has } from '../../SdkConfig.ts';
import type { Message } from '../../services/messages.ts';
import { baseCompont } from '../baseCompont.ts';
import { screenFor } from '../parts/screenFor.ts';
import { gameView_content } from './gameView_content.ts';

/** Popups over a level: they stand on this screen. */
const POPUPS = [
  'showPopup_gameBackView',
  'showPopup_gameTimeOutView',
  'showPopup_gameLoseView',
  'showPopup_gameWinView',
  'popup_gameWarningView',
  'showpopup_gameTipView',
] as const satisfies readonly Message[];

/** They end with the level. */
const OWN_POPUPS = [
  'popup_gameBackView',
  'popup_gameWinView',
  'popup_gameLoseView',
  'popup_gameTipsView',
  'popup_gameTimeOutView',
  'popup_flyGoldView',
];
const MODE_WITH_ITS_OWN_MUSIC = 5;

/** The screen in which levels are played, one after the other. */
export class gameView extends baseCompont {
  override onLoad(): void {
    super.onLoad();
    switches.gameViewInitChildCount = this.node.children.length;
    const { uiManage } = ManageCtl;
    for (const message of POPUPS)
      this.hear(message, (...[record]: readonly unknown[]) => this.#showPopup(screenFor(message), record));
    this.hear('showPopup_reloadView', () => uiManage.showUILocal('popup_reloadView', this.node));
  }

  /** A popup is about the play in which it was asked for, and does not come over a later one. */
  #showPopup(popup: string, record: unknown): void {
    const host = this.named('content').get(gameView_content)!;
    const { plays } = host;
    const isWanted = () => this.node.valid && host.plays === plays;
    ManageCtl.uiManage.showWanted(popup, this.node, record, isWanted);
  }

  override start(): void {
    const { audioManager, gameData } = ManageCtl;
    audioManager.pauseBGM();
    gameData.showBgmFlag = has('musicOfMode5') && gameData.getCurModeId() === MODE_WITH_ITS_OWN_MUSIC;
    if (gameData.showBgmFlag) audioManager.PlayBGM('a_bg2');
    switches.musicMute = gameData.showBgmFlag; // the levels' own would sound together with it
  }

  override onDisable(): void {
    const { gameData, uiManage } = ManageCtl;
    gameData.gameBackLevelViewCount++;
    if (gameData.isChallengeFlag || gameData.isPlotLvFlag) gameData.returnToMainLine();
    if (gameData.isChallengeFlag) gameData.isChallengeFlag = false;
    else gameData.isPlotLvFlag = false;
    gameData.firstShowLevelView = true;
    switches.musicMute = false;
    for (const popup of OWN_POPUPS) uiManage.gotoDestroyUI(popup);
  }

  override onDestroy(): void {
    ManageCtl.resetPauseCount();
    super.onDestroy();
  }
}
