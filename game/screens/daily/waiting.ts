// Rewards that the player has earned and not taken yet. The pages behind the tabs give them, and the tabs tell of them.

import type { RowOf, Table } from '../../data/jsonName.ts';
import { myJsonCtl } from '../../data/myJsonCtl.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import { has, MyConstans } from '../../SdkConfig.ts';

const { inGame } = MyConstans.TaskKind;

export interface ShownTask {
  readonly id: number;
  readonly kind: number;
  readonly isDone: boolean;
  readonly task: RowOf<'task'>;
}

/** Of each kind the first task whose reward was not collected yet. */
export function openTasks(tasks: Table<RowOf<'task'>> = {}): readonly ShownTask[] {
  const { gameData } = ManageCtl;
  const kinds = new Map<number, ShownTask>();
  for (const [key, task] of Object.entries(tasks)) {
    const [id, kind] = [Number(key), task.TaskType];
    const isMeant = kind !== inGame || has('sideBarTask');
    if (!isMeant || kinds.has(kind) || gameData.checkTaskIsGetAwardDone(kind, id)) continue;
    kinds.set(kind, { id, kind, task, isDone: gameData.checkTaskIsDone(kind, id) });
  }
  return [...kinds.values()];
}

/** Rewards for so many won challenges in a month: keys, tips, or all levels for a day. */
export const CHALLENGE_AWARDS = [
  { step: 7, keys: 1, tips: 0, all: false, says: '送解锁道具x1' },
  { step: 14, keys: 2, tips: 0, all: false, says: '送解锁道具x2' },
  { step: 21, keys: 0, tips: 2, all: false, says: '送免费提示x2' },
  { step: 28, keys: 0, tips: 0, all: true, says: '全部关卡随便玩24小时' },
] as const;

export function dueAwards() {
  const { doneCount, getAward } = ManageCtl.gameData.getDailyChallengeInfo();
  return CHALLENGE_AWARDS.filter(({ step }) => doneCount >= step && !getAward.includes(step));
}

/** Whether somebody with a hammer is missed at home. */
async function canBuild(): Promise<boolean> {
  const { gameData } = ManageCtl;
  const things = Object.entries((await myJsonCtl.getJson('build')) ?? {});
  return things.some(
    ([id, { unlock }]) => unlock <= gameData.getPassLvCount() && !gameData.isBuildDoneById(Number(id)),
  );
}

/** By the tab that leads there. */
export const waitingBehind = {
  btnBuild: canBuild,
  btnDailychallenge: async () => dueAwards().length > 0,
  btnTask: async () => openTasks(await myJsonCtl.getJson('task')).some(({ isDone }) => isDone),
} as const;
