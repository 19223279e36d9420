// The game's configuration tables, from what the levels say of themselves and the order of the main line.

import { challengesOf } from './challenges.ts';
import type { LevelScene } from './kit/scene.ts';
import { levelIds, sceneOf } from './levels.ts';
import { mainLine } from './line.ts';
import { CHAPTERS, sectionTables } from './stories.ts';
import { homeTables } from './tables/home.ts';
import { tasksFor } from './tables/tasks.ts';

type Row = Readonly<Record<string, unknown>>;
type Table = Readonly<Record<string, Row>>;

/** What kind of fun a level is. Each has a mode of its own, with all its levels. */
export const MODES = {
  1: { Name: '主线', shortName: '动脑' },
  2: { Name: '真假难辨', shortName: '真假' },
  3: { Name: '逆袭变美', shortName: '变美' },
  4: { Name: '火眼金睛', shortName: '找茬' },
  5: { Name: '人间温情', shortName: '暖心' },
  6: { Name: '大师挑战', shortName: '大师' },
  7: { Name: '笑出声来', shortName: '搞笑' },
} as const;
export type LevelType = (typeof MODES)[keyof typeof MODES]['shortName'];

const modeOf = (type: LevelType) =>
  Object.keys(MODES).find(mode => MODES[Number(mode) as keyof typeof MODES].shortName === type)!;

/** Records are numbered "1", "2" … */
const numbered = (rows: readonly Row[]) => Object.fromEntries(rows.map((row, i) => [`${i + 1}`, row])) as Table;
const listOf = (levels: readonly LevelScene[]) =>
  numbered(levels.map(({ id, name }, i) => ({ id: i + 1, BaseID: -id, Name: name })));

const PICTURE_TIPS = 2;
/** Masters play against the clock, whatever the fun is: three videos open more than three levels. */
const MASTERS = '6';

/** Players meet the main line in one order for now; each of them has a list of his own. */
const VARIANTS = [0, 1, 2, 3, 4, 5, 6];

export async function tables(): Promise<Readonly<Record<string, Table>>> {
  const levels = await Promise.all(levelIds().map(async id => (await sceneOf(id))!));
  const main = mainLine(levels);
  const records = levels.map(({ id, name, levelType = '动脑', tip, TipsType = 1, TimerNum = 0, PassText = '' }) => ({
    BaseID: -id,
    Name: name,
    levelType: Number(modeOf(levelType)),
    TipsType: tip ? PICTURE_TIPS : TipsType,
    TimerNum,
    PassText,
  }));
  const modes = Object.entries(MODES).map(([mode, row]) => [
    mode,
    { ...row, levelType: Number(mode), order: Number(mode) },
  ]);
  const lists = Object.keys(MODES).map(mode => {
    const hasOwn = ({ levelType = '动脑', TimerNum = 0 }: LevelScene) =>
      modeOf(levelType) === mode || (mode === MASTERS && TimerNum > 0);
    const own = main.filter(hasOwn);
    return [`type${mode}`, listOf(mode === '1' ? main : own)];
  });
  return {
    level_config: numbered(records),
    type_config: Object.fromEntries(modes) as Table,
    all: listOf([...main, ...levels.filter(level => !main.includes(level))]),
    plot_config: numbered(CHAPTERS),
    ...Object.fromEntries(sectionTables(levels).map(([name, rows]) => [name, numbered(rows)])),
    dailychallenge: listOf(challengesOf(main)),
    ...Object.fromEntries(lists),
    ...Object.fromEntries(VARIANTS.map(variant => [`type1_${variant}`, listOf(main)])),
    ...homeTables(main.length),
    task: numbered(tasksFor(main.length)),
  };
}
