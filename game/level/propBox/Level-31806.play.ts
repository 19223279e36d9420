import type { Play } from '../../../player/player.ts';
import type scene from './Level-31806.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('propBox_3', 'area_role'); // too early
  await player.tap('clickBox_1');
  for (const id of [2, 3, 4, 5, 6] as const) await player.drag(`propBox_${id}`, 'area_role');
  await player.tap('hood');
  for (const id of [8, 9] as const) await player.drag(`propBox_${id}`, 'area_role');
  await player.tap('clickBox_10');
};

/** He warns himself once, with the pan on fire. */
export const lose: Level = async player => {
  await player.tap('clickBox_1');
  for (const id of [2, 3, 4, 5, 11, 11] as const) await player.drag(`propBox_${id}`, 'area_role');
  await player.revive();
  await player.drag('propBox_6', 'area_role');
  await player.tap('hood');
  for (const id of [8, 9] as const) await player.drag(`propBox_${id}`, 'area_role');
  await player.tap('clickBox_10');
};
