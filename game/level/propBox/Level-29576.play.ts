import type { Play } from '../../../player/player.ts';
import type scene from './Level-29576.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('propBox_2', 'area_role'); // somebody else's
  for (const id of [1, 2, 3, 4, 5, 6, 7, 8, 9] as const) await player.drag(`propBox_${id}`, 'area_role');
};

/** A vampire remembers the garlic until everybody has been served. */
export const lose: Level = async player => {
  await player.drag('propBox_10', 'area_role');
  await win(player);
};
