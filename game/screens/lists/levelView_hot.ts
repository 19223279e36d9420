// Now and then the list of levels offers one that is still closed.

import type { LevelRow, Table } from '../../data/jsonName.ts';
import { myJsonCtl } from '../../data/myJsonCtl.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import { myRandom } from '../../services/MyTool.ts';

const ALL_LEVELS = -1;

/** Once for each list that the player sees: the first one in a run has a chance of its own. */
export function checkShowHotView(isListThere: () => boolean): void {
  const { gameData, bmsCtl } = ManageCtl;
  gameData.openLevelViewCount++;
  const levels = bmsCtl.getConditionValueByType('MasterLevels');
  const isFirst = gameData.openLevelViewCount === 1;
  const percent = Number(bmsCtl.getConditionValueByType(isFirst ? 'MasterLevelsFirstRate' : 'MasterLevelsRate'));
  if (levels.length > 0 && percent > 0 && myRandom(1, 100) < percent) getMsterLv(levels.map(Number), isListThere);
}

/** Offers the first of these levels that the player has not opened yet, unless he plays another one by now. */
export async function getMsterLv(levels: readonly number[], isListThere: () => boolean): Promise<void> {
  const { gameData, myMsgCtl } = ManageCtl;
  const devLv = levels.find(level => gameData.getLevelInfoByDevLv(level) && !gameData.checkDevLvIsUnlock(level));
  if (devLv === undefined) return;
  const modes = Object.keys((await myJsonCtl.getJson('type_config')) ?? {}).map(Number);
  for (const modeId of [ALL_LEVELS, ...modes]) {
    const name = ManageCtl.getModeNameByModeId(modeId);
    const table = name ? ((await myJsonCtl.getJson(name)) as Table<LevelRow> | undefined) : undefined;
    const found = Object.entries(table ?? {}).find(([, { BaseID }]) => BaseID === devLv);
    if (!found) continue;
    if (isListThere()) myMsgCtl.emit('showPopup_hotView', { levelId: Number(found[0]), devLv, modeId });
    return;
  }
}
