import type { Play } from '../../../player/player.ts';
import type scene from './Level-31048.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('propBox_2', 'area_role'); // too early
  for (const id of [1, 2] as const) await player.drag(`propBox_${id}`, 'area_role');
  await player.tap('body');
  for (const id of [4, 5, 6, 7] as const) await player.drag(`propBox_${id}`, 'area_role');
  await player.swipe('body', 'down');
  for (let i = 0; i < 5; i++) await player.tap('body');
};

/** Sandpaper comes after the hammer. */
export const lose: Level = async player => {
  for (let i = 0; i < 3; i++) await player.drag('propBox_2', 'area_role');
  await player.revive();
  await win(player);
};
