import type { Play } from '../../../player/player.ts';
import type scene from './Level-30092.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('propBox_1', 'area_ghost');
  for (const id of [1, 6, 9] as const) await player.drag(`propBox_${id}`, 'area_role');
  await player.tap('clickBox_2');
  await player.tap('clickBox_7');
  await player.doubleTap('doubleBox_3');
  await player.hold('longBox_4');
  await player.swipe('slideBox_5', 'left');
  await player.swipe('slideBox_8', 'up');
  await player.drag('propBox_11', 'area_role');
};

export const lose: Level = player => player.drag('propBox_12', 'area_role');
