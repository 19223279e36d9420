import type { Play } from '../../../player/player.ts';
import type scene from './Level-30612.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('propBox_4', 'area_role'); // somebody else's
  for (const id of [1, 2, 3, 4, 5, 6, 7] as const) await player.drag(`propBox_${id}`, 'area_role');
  await player.tap('gate');
};

export const lose: Level = player => player.tap('gate');
