// Tasks that players may do besides, and their rewards. A task is known by its place in the list, and that is what a
// player's storage keeps: new ones join at the end.

import { MyConstans } from '../../game/SdkConfig.ts';

const { inGame, mainLv, build } = MyConstans.TaskKind;
const [GOLD, TIPS] = [1, 2];

/** Gold and tips by turns, and always a little more. */
const reward = (i: number) =>
  i % 2 === 0 ? { RewardType: GOLD, RewardNum: 200 + 50 * i } : { RewardType: TIPS, RewardNum: Math.ceil((i + 1) / 4) };

const THINGS = [1, 3, 6, 10, 15, 19];
const FIRST_LEVELS = [3, 8, 15, 25, 40, 60, 80, 100];
const THEN_EVERY = 50;

function levelTargets(most: number): readonly number[] {
  const targets = [...FIRST_LEVELS];
  while (targets.at(-1)! < most) targets.push(targets.at(-1)! + THEN_EVERY);
  return targets.filter(target => target <= most);
}

/** `levels`: how many every player can pass in the main line, whatever he has met in a story before. */
export const tasksFor = (levels: number) => [
  { TaskType: inGame, Target: 1, Desc: '从侧边栏进入游戏', RewardType: GOLD, RewardNum: 200 },
  ...THINGS.map((Target, i) => ({ TaskType: build, Target, Desc: `给家里添${Target}样东西`, ...reward(i + 1) })),
  ...levelTargets(levels).map((Target, i) => ({
    TaskType: mainLv,
    Target,
    Desc: `通关${Target}个主线关卡`,
    ...reward(i),
  })),
];
