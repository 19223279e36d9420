// The game's configuration tables, from what the levels say of themselves.

import { levelIds, sceneOf } from './levels.ts';

type Table = Readonly<Record<string, Readonly<Record<string, unknown>>>>;

/** Records are numbered "1", "2" … */
const numbered = (rows: readonly object[]) => Object.fromEntries(rows.map((row, i) => [`${i + 1}`, row])) as Table;

export async function tables(): Promise<Readonly<Record<string, Table>>> {
  const scenes = await Promise.all(levelIds().map(async id => (await sceneOf(id))!));
  const records = scenes.map(({ id, name, levelType = '', TipsType = 1, TimerNum = 0, PassText = '' }) => ({
    BaseID: -id,
    Name: name,
    levelType,
    TipsType,
    TimerNum,
    PassText,
  }));
  return { level_config: numbered(records) };
}
