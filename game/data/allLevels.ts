// All levels for a while: what gifts add to that, and what the player hears of it.

import { clock } from '../../engine/clock.ts';
import { ManageCtl } from '../ManageCtl.ts';
import { has, MyConstans } from '../SdkConfig.ts';

const HOUR = 3600_000;
const PERIOD_HOURS = MyConstans.num_allUnlockLvAllTime / 3600;
/** The worth of a step while all levels are open. */
export const STEP_HOURS = 6;

/** Steps until all levels are open. */
export const getAllUnlockCount = (): number =>
  has('newerRules') ? MyConstans.num_allUnlockLvCount_morul : MyConstans.num_allUnlockLvCount;

const toast = (text: string) => ManageCtl.persistRootNode.showTipsUI(text, 2);

/** A period that has run out makes room for a new one. */
export function areAllOpen(): boolean {
  const { gameData } = ManageCtl;
  const { unlockTime } = gameData.getUnlockAllInfo();
  if (unlockTime === -1) return false;
  if (clock.now() - unlockTime < PERIOD_HOURS * HOUR) return true;
  gameData.resetUnlockAllInfo();
  return false;
}

function lengthen(hours: number): void {
  ManageCtl.gameData.addUnlockAllTime(hours * HOUR);
  toast(`已延长全关卡解锁${hours}小时`);
}

/** Opens all levels for so many hours. The steps that the player has collected wait until those are over. */
export function giveHours(hours: number): void {
  if (areAllOpen()) {
    lengthen(hours);
    return;
  }
  const { gameData, myMsgCtl } = ManageCtl;
  gameData.keepSteps();
  gameData.addUnlockAllCount(MyConstans.num_allUnlockLvCount);
  gameData.addUnlockAllTime((hours - PERIOD_HOURS) * HOUR);
  toast(`恭喜获得全系列解锁${hours}小时`);
  myMsgCtl.emit('unlockAllLvDone');
}

interface Steps {
  /** The worth of each while all levels are open, and of one that was not needed any more. */
  readonly hours?: number;
  readonly spareHours?: number;
  readonly more?: string;
  readonly done?: string;
}

/** Steps towards all levels, or hours where all are open already. */
export function giveSteps(
  steps: number,
  { hours = STEP_HOURS, spareHours = 0, more = '全部解锁进度', done = '恭喜全部解锁' }: Steps = {},
): void {
  if (areAllOpen()) {
    lengthen(hours * steps);
    return;
  }
  const { gameData, myMsgCtl } = ManageCtl;
  const missing = getAllUnlockCount() - gameData.getUnlockAllInfo().unlockCount;
  if (gameData.addUnlockAllCount(steps)) {
    gameData.addUnlockAllTime((steps - missing) * spareHours * HOUR);
    toast(done);
    myMsgCtl.emit('unlockAllLvDone');
  } else toast(`${more}+${steps}`);
}
