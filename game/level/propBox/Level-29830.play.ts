import type { Play } from '../../../player/player.ts';
import type scene from './Level-29830.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('propBox_1', 'area_bear');
  for (const id of [1, 2, 3, 5, 6, 7] as const) await player.drag(`propBox_${id}`, 'area_role');
  await player.tap('clickBox_4');
  await player.tap('clickBox_8');
  await player.hold('longBox_9');
  await player.swipe('slideBox_11', 'left');
};

export const lose: Level = player => player.drag('propBox_12', 'area_role');
