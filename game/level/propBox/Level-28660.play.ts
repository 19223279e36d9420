import type { Play } from '../../../player/player.ts';
import type scene from './Level-28660.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('propBox_4', 'area_role'); // too early
  for (const id of [1, 2, 3, 4, 5, 6, 7] as const) await player.drag(`propBox_${id}`, 'area_role');
  await player.tap('cartridge');
  await player.drag('cartridge', 'area_role');
};

export const lose: Level = async player => {
  await player.drag('cartridge', 'area_role');
  await win(player);
  await player.revive();
  await win(player);
};
