import type { Click } from '../engine/widgets/index.ts';
import { baseCompont } from './baseCompont.ts';
import { showViewAnimation } from './common/MyAnimationTool.ts';
import * as statsCtl from './common/statsCtl.ts';
import { ManageCtl } from './ManageCtl.ts';

/** Back to where the level was chosen. */
export function leaveLevel(): void {
  const { gameData, myMsgCtl } = ManageCtl;
  if (gameData.isChallengeFlag) myMsgCtl.emit('showLevelView', { showChallenge: true });
  else if (gameData.isPlotLvFlag) myMsgCtl.emit('showLevelView', { showPlotLv: true, plotId: gameData.curPlotId });
  else myMsgCtl.emit('showLevelView');
}

/** A popup: its panel "bg" grows when it comes. It knows the level that is played. */
export abstract class levelPopup extends baseCompont {
  _curModeId = 1;
  _curDevId = 1;
  _curLevelId = 1;

  override onLoad(): void {
    super.onLoad();
    const { gameData } = ManageCtl;
    this._curModeId = gameData.getCurModeId();
    this._curDevId = gameData.getCurDevId();
    this._curLevelId = gameData.getCurLevelId();
  }

  override onEnable(): void {
    showViewAnimation(this.named('bg'));
  }

  /** Gives what a button promises when the video was watched and the popup is still there. */
  protected sell(click: Click, scene: string, reward: () => void, guardSeconds = 0.3): void {
    if (!this.accepts(click, guardSeconds)) return;
    ManageCtl.playVideo(() => {
      if (!this.node.valid) return;
      this.tell('reward_btn', { scene });
      reward();
    });
  }

  protected tell(event: string, more: object = {}): void {
    statsCtl.sendEventShuShu(event, { mode: this._curModeId, devid: this._curDevId, lv: this._curLevelId, ...more });
  }
}
