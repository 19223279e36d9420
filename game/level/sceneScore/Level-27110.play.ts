import type { Play } from '../../../player/player.ts';
import type scene from './Level-27110.scene.ts';

type Level = Play<typeof scene>;

const PLACES = {
  1: 'frame_box',
  2: 'frame_box',
  12: 'rear_box',
  11: 'rear_box',
  3: 'gear_box',
  5: 'gear_box',
  4: 'gear_box',
  10: 'gear_box',
  6: 'seat_box',
  7: 'bars_box',
  9: 'bars_box',
  14: 'frame_box',
} as const;

const repair: Level = async player => {
  for (const tool of [1, 2, 12, 11, 3, 5, 4, 10, 6, 7, 9, 14] as const) await player.drag(`item${tool}`, PLACES[tool]);
};

export const win: Level = async player => {
  await player.drag('item2', 'frame_box'); // still in two pieces
  await repair(player);
  await player.drag('item8', 'bars_box');
  await player.drag('item13', 'seat_box');
  await player.drag('item15', 'owner_box');
  await player.drag('item16', 'basket_box');
};

/** Without brakes. */
export const lose: Level = async player => {
  await repair(player);
  await player.drag('item13', 'seat_box');
};
