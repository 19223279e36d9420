import type { Play } from '../../../player/player.ts';
import type scene from './Level-26997.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('item1', [0, 60]); // he is clean
  await player.drag('item3', 'hilt_box'); // rusted in
  for (const tool of [1, 2, 4, 5, 6, 7, 8] as const) await player.drag(`item${tool}`, 'blade_box');
  for (const tool of [9, 3, 13, 14] as const) await player.drag(`item${tool}`, 'hilt_box');
  for (const tool of [10, 11, 12, 15] as const) await player.drag(`item${tool}`, 'blade_box');
};

/** Sharpened while no screw holds it. */
export const lose: Level = async player => {
  for (const tool of [1, 2, 4, 5, 6, 7, 8, 10, 11, 12] as const) await player.drag(`item${tool}`, 'blade_box');
  await player.drag('item15', 'blade_box'); // there is nothing to hold it by
  for (const tool of [9, 3, 13] as const) await player.drag(`item${tool}`, 'hilt_box');
  await player.drag('item15', 'blade_box');
};
