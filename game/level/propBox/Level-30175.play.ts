import type { Play } from '../../../player/player.ts';
import type scene from './Level-30175.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('propBox_3', 'area_boy');
  for (const id of [1, 8] as const) await player.drag(`propBox_${id}`, 'area_boy');
  for (const id of [3, 4, 9] as const) await player.drag(`propBox_${id}`, `area_${id}`);
  await player.tap('clickBox_2');
  await player.swipe('slideBox_5', 'left');
  await player.hold('longBox_6');
  await player.doubleTap('doubleBox_7');
  await player.drag('propBox_11', 'area_role');
};

export const lose: Level = player => player.drag('propBox_12', 'area_role');
