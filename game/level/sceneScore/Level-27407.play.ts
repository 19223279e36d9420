import type { Play } from '../../../player/player.ts';
import type scene from './Level-27407.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('item17', 'wall_box'); // nothing to switch on
  for (const tool of [2, 3, 4, 5] as const) await player.drag(`item${tool}`, 'wall_box');
  await player.drag('item1', 'hole_box');
  for (const tool of [6, 7] as const) await player.drag(`item${tool}`, 'floor_box');
  for (const tool of [9, 10, 11, 12] as const) await player.drag(`item${tool}`, 'outside_box');
  await player.drag('item8', 'hole_box');
  await player.swipe('sym_14_box', 'left');
  for (const tool of [13, 15] as const) await player.drag(`item${tool}`, 'outside_box');
  await player.drag('item16', 'hole_box');
  await player.drag('item17', 'wall_box');
};

/** Hung up on a plate that hangs on nothing. */
export const lose: Level = async player => {
  for (const tool of [2, 3] as const) await player.drag(`item${tool}`, 'wall_box');
  await player.drag('item5', 'wall_box');
};
