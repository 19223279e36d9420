import type { Play } from '../../../player/player.ts';
import type scene from './Level-29956.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('propBox_1', 'area_nv');
  await player.swipe('slideBox_horse', 'left');
  await player.doubleTap('doubleBox_7');
  await player.tap('clickBox_fan');
  for (const id of [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11] as const) await player.drag(`propBox_${id}`, 'area_role');
};
