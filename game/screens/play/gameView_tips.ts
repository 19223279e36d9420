import { ManageCtl } from '../../ManageCtl.ts';
import type { ZcTipHelper } from '../../stagecraft/ZcTipHelper.ts';

/** How a level helps a player who is stuck. */
export interface TipGiver {
  func_getTips?(): string | undefined;
  /** Whether there is anything to say now. */
  func_getTips2?(): unknown;
  func_checktips?(): boolean;
  /** Shows by an animation of its own what to do. */
  func_tips?(): void;
  /** Called by the level when that animation has ended. */
  func_tipsCb?: () => void;
  /** Takes back the hand that shows what a text tip says. */
  letGuideGo?(): void;
  readonly tipHelper?: ZcTipHelper | undefined;
  readonly helper?: ZcTipHelper | undefined;
  /** Won or lost: only its closing scene is still playing. */
  readonly isDecided?: boolean;
  /** Somebody acts or speaks. */
  readonly isBusy?: boolean;
}

interface TipPanel {
  showTipNode(text: string): void;
  hideTipNode(): void;
}

export const TEXT_TIPS = 1;
const SHOWN_TIPS = 3;
const PICTURE = 'popup_gameTipsView';

/** A tip that is there is not asked for yet: the level shows it at once. Without open steps there may still be a word. */
function hasWords(level: TipGiver): boolean {
  const helper = level.tipHelper ?? level.helper;
  if (!level.func_getTips) return false;
  if (!helper || helper.idList.length > 0) return true;
  const words = level.func_getTips();
  level.letGuideGo?.(); // nobody has paid for it yet
  return Boolean(words);
}

/** Whether the levels have anything to say now, so that nobody pays for nothing. */
export function hasTip(levels: readonly TipGiver[], type: number): boolean {
  if (levels.some(level => level.isDecided || (level.func_getTips2 && !level.func_getTips2()))) return false;
  if (type === SHOWN_TIPS) return levels[0]?.func_checktips?.() !== false;
  return type !== TEXT_TIPS || levels.some(hasWords);
}

/** Words tell what can be done now: that is nothing while somebody acts or speaks, and after a loss. Pictures have to arrive. */
export function isTooEarly(levels: readonly TipGiver[], type: number): boolean {
  if (type === TEXT_TIPS) return levels.some(level => level.func_getTips && (level.isBusy || level.isDecided));
  return type !== SHOWN_TIPS && !ManageCtl.uiManage.has(PICTURE);
}

/** For a tip that is paid for too early. */
export function promiseTip(panel: TipPanel, type: number, isWanted: () => boolean): void {
  if (type === TEXT_TIPS) panel.showTipNode('提示马上就来');
  else ManageCtl.uiManage.bring(PICTURE, isWanted);
}

/** Gives the tip that the player has paid for: words, the level's own show, or a picture. False if there is nothing to say. */
export function dealWithTip(panel: TipPanel, levels: readonly TipGiver[], type: number, told: () => void): boolean {
  if (type === SHOWN_TIPS) {
    for (const level of levels) {
      level.func_tips?.();
      panel.showTipNode('请根据动画提示操作');
      if (level.func_tipsCb) level.func_tipsCb = () => panel.hideTipNode();
    }
  } else if (type === TEXT_TIPS) {
    const texts = levels.flatMap(level => level.func_getTips?.() || []);
    for (const text of texts) {
      panel.showTipNode(text);
      told();
    }
    return texts.length > 0;
  } else ManageCtl.myMsgCtl.emit('showpopup_gameTipView');
  return true;
}
