import type { Play } from '../../../player/player.ts';
import type scene from './Level-29770.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('propBox_4', 'area_role');
  for (const id of [1, 2, 5, 9, 10] as const) await player.drag(`propBox_${id}`, 'area_role');
  for (const id of [4, 7] as const) await player.drag(`propBox_${id}`, `area_${id}`);
  await player.tap('clickBox_3');
  await player.swipe('slideBox_6', 'down');
  await player.doubleTap('doubleBox_8');
};

export const lose: Level = player => player.drag('propBox_11', 'area_role');
