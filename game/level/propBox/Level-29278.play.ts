import type { Play } from '../../../player/player.ts';
import type scene from './Level-29278.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('propBox_2', 'area_role'); // somebody else's
  for (const id of [1, 2, 3, 4, 5, 6, 7, 8] as const) await player.drag(`propBox_${id}`, 'area_role');
};

/** She has said so. */
export const lose: Level = async player => {
  await player.drag('propBox_9', 'area_role');
  await player.revive();
  await win(player);
};
