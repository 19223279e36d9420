import type { Play } from '../../../player/player.ts';
import type scene from './Level-30146.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.tap('basin'); // too early
  for (const id of [1, 2, 3, 4, 5, 6, 7] as const) await player.drag(`propBox_${id}`, 'area_role');
  await player.tap('dogBox');
  await player.tap('basin');
};

export const lose: Level = player => player.drag('propBox_10', 'area_role');
