import type { Node } from '../../engine/node.ts';
import type { Click } from '../../engine/widgets/index.ts';
import { ManageCtl } from '../ManageCtl.ts';
import * as statsCtl from '../services/statsCtl.ts';
import { baseCompont } from './baseCompont.ts';
import { showViewAnimation } from './parts/MyAnimationTool.ts';

/** Back to where the level was chosen. */
export function leaveLevel(): void {
  const { gameData, myMsgCtl } = ManageCtl;
  if (gameData.isChallengeFlag) myMsgCtl.emit('showLevelView', { showChallenge: true });
  else if (gameData.isPlotLvFlag) myMsgCtl.emit('showLevelView', { showPlotLv: true, plotId: gameData.curPlotId });
  else myMsgCtl.emit('showLevelView');
}

const topOf = ({ y, height }: Node) => y + height / 2;
const bottomOf = ({ y, height }: Node) => y - height / 2;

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

  /** Gaps that the panel leaves free: above its rows, between two of them, and below. */
  #gaps: readonly [above: number, between: number, below: number] | undefined;

  /** Rows that show nothing now go, and one may get another height: the panel closes up and stays in the middle. */
  protected closeUp(resized?: Node, toHeight = 0): void {
    const [bg, panel] = [this.named('bg'), this.named('panel')];
    const rows = bg.children.filter(({ name }) => /^row\d+$/.test(name));
    const [top, height] = [topOf(panel), panel.height];
    this.#gaps ??= [
      top - topOf(rows[0]!),
      rows[1] ? bottomOf(rows[0]!) - topOf(rows[1]) : 0,
      bottomOf(rows.at(-1)!) - bottomOf(panel),
    ];
    const [above, between, below] = this.#gaps;
    if (resized) resized.height = toHeight;
    let next = top - above;
    for (const row of rows) {
      row.active = row.children.some(({ active }) => active);
      if (!row.active) continue;
      row.y = next - row.height / 2;
      next -= row.height + between;
    }
    panel.height = top - next - between + below;
    panel.y = top - panel.height / 2;
    this.named('below').y = bottomOf(panel);
    bg.y -= (height - panel.height) / 2;
  }

  /** Gives what a button promises when the video was watched and the popup is still there. */
  protected sell(click: Click, scene: string, reward: () => void, guardSeconds = 0.3): void {
    if (!this.accepts(click, guardSeconds)) return;
    ManageCtl.playVideo(() => {
      this.tell('reward_btn', { scene });
      if (this.node.valid) reward();
      else ManageCtl.payForLater();
    });
  }

  protected tell(event: string, more: object = {}): void {
    statsCtl.sendEventShuShu(event, { mode: this._curModeId, devid: this._curDevId, lv: this._curLevelId, ...more });
  }
}
