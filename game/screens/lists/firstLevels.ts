import type { LevelRow, Table } from '../../data/jsonName.ts';
import { myJsonCtl } from '../../data/myJsonCtl.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import { MODE_BY_VIDEOS } from '../../SdkConfig.ts';

const MODE_FOR_THE_HEART = 5;
/** In some modes not even the first level is free. */
export const hasFreeLevel = (modeId: number): boolean => modeId !== MODE_FOR_THE_HEART && modeId !== MODE_BY_VIDEOS;

/** The first level of a list is free, and so it is in every other list and for whoever looks for it by its name. */
export async function openFirstLevels(): Promise<void> {
  const { gameData } = ManageCtl;
  const modes = Object.keys((await myJsonCtl.getJson('type_config')) ?? {}).map(Number);
  const lists = await Promise.all(
    modes.filter(hasFreeLevel).map(mode => myJsonCtl.getJson(ManageCtl.getModeNameByModeId(mode) || 'all')),
  );
  for (const list of lists as (Table<LevelRow> | undefined)[]) {
    const first = list?.[1]?.BaseID;
    if (first !== undefined && !gameData.checkDevLvIsUnlock(first)) gameData.unlockLvByDevLv(first);
  }
}
