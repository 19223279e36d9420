import type { Play } from '../../../player/player.ts';
import type scene from './Level-29946.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('propBox_2', 'area_man');
  await player.swipe('slideBox_1', 'up');
  await player.swipe('slideBox_3', 'left');
  await player.doubleTap('doubleBox_5');
  for (const id of [1, 2, 3, 4, 5, 6, 7, 8, 9, 11] as const) await player.drag(`propBox_${id}`, 'area_role');
};

export const lose: Level = player => player.drag('propBox_12', 'area_role');
