import type { Play } from '../../../player/player.ts';
import type scene from './Level-29947.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.swipe('slideBox_10', 'down'); // too early
  await player.drag('propBox_1', 'area_1');
  await player.drag('propBox_3', 'area_3');
  await player.drag('propBox_6', 'area_6');
  for (const id of [2, 4, 7, 9] as const) await player.drag(`propBox_${id}`, 'area_role');
  await player.tap('clickBox_5');
  await player.swipe('slideBox_8', 'right');
  await player.swipe('slideBox_10', 'down');
};

export const lose: Level = player => player.drag('propBox_12', 'area_role');
