import type { LevelRow, Table } from '../../data/jsonName.ts';
import { myJsonCtl } from '../../data/myJsonCtl.ts';
import { ManageCtl } from '../../ManageCtl.ts';

/** In these not even the first level is free. */
const WITHOUT_A_FREE_ONE = [5, 6];

/** The first level of a list is free, and so it is in every other list and for whoever looks for it by its name. */
export async function openFirstLevels(): Promise<void> {
  const { gameData } = ManageCtl;
  const modes = Object.keys((await myJsonCtl.getJson('type_config')) ?? {}).map(Number);
  const free = modes.filter(mode => !WITHOUT_A_FREE_ONE.includes(mode));
  const lists = await Promise.all(free.map(mode => myJsonCtl.getJson(ManageCtl.getModeNameByModeId(mode) || 'all')));
  for (const list of lists as (Table<LevelRow> | undefined)[]) {
    const first = list?.[1]?.BaseID;
    if (first !== undefined && !gameData.checkDevLvIsUnlock(first)) gameData.unlockLvByDevLv(first);
  }
}
