import type { Play } from '../../../player/player.ts';
import type scene from './Level-30008.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('propBox_1', 'area_3');
  await player.swipe('slideBox_drawer', 'down');
  for (const id of [1, 2, 4, 5, 6] as const) await player.drag(`propBox_${id}`, 'area_role');
  for (const id of [3, 7, 8] as const) await player.drag(`propBox_${id}`, `area_${id}`);
  await player.swipe('slideBox_9', 'left');
};

export const lose: Level = player => player.drag('propBox_11', 'area_role');
export const loseDizzy: Level = player => player.drag('propBox_10', 'area_3');
export const loseDirty: Level = player => player.drag('propBox_12', 'area_role');
