import type { Play } from '../../../player/player.ts';
import type scene from './Level-30026.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('knife', 'area_role');
  await player.drag('knife', 'area_melon');
  await player.doubleTap('doubleBox_fridge');
  await player.swipe('slideBox_drawer', 'down');
  for (const id of [1, 3, 4, 6, 8, 9] as const) await player.drag(`propBox_${id}`, 'area_role');
  await player.swipe('slideBox_2', 'left');
  await player.tap('clickBox_5');
  await player.tap('clickBox_7');
  await player.hold('longBox_10');
};

export const lose: Level = player => player.tap('clickBox_11');
