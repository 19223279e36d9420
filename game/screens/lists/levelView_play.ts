import { ManageCtl } from '../../ManageCtl.ts';
import { canReplay } from './levelView_levelItemNode.ts';

export interface ChosenLevel {
  /** Left out, the mode stays. */
  readonly modeId?: number;
  readonly devLv: number;
  readonly levelId: number;
  /** After an offered level the main line goes on where the player left it. */
  readonly isHot?: boolean;
  /** Paid for just now: it comes before those that he plays again and again. */
  readonly isPaid?: boolean;
}

/** Opens the level that the player has chosen, or the next one of those that he plays again and again. */
export function playLevel({ isHot = false, isPaid = false, ...chosen }: ChosenLevel): void {
  const { gameData, myMsgCtl } = ManageCtl;
  const replayed = !isPaid && canReplay() && gameData.getResetLvFlag() === 1 ? gameData.getResetLvArr() : [];
  if (replayed.length > 0 && gameData.resetLvIndex >= replayed.length) gameData.resetLvIndex = 0;
  const { modeId = gameData.getCurModeId(), devLv, levelId }: ChosenLevel = replayed[gameData.resetLvIndex] ?? chosen;
  gameData.isHotGameFalg = isHot;
  gameData.setCurModeId(modeId);
  gameData.setCurDevId(devLv);
  gameData.setCurLevelId(levelId);
  myMsgCtl.emit('showGameView');
}
