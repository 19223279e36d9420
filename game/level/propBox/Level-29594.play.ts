import type { Play } from '../../../player/player.ts';
import type scene from './Level-29594.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('propBox_3', 'area_nv');
  for (const id of [2, 3, 4, 7, 8, 9] as const) await player.drag(`propBox_${id}`, 'area_stairs');
  await player.tap('clickBox_1');
  await player.tap('clickBox_6');
  await player.doubleTap('doubleBox_5');
  await player.hold('longBox_10');
};

export const lose: Level = player => player.drag('propBox_11', 'area_stairs');
