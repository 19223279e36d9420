import type { Play } from '../../../player/player.ts';
import type scene from './Level-27204.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('item7', 'ice_box'); // there is no ice yet
  await player.swipe('koudai', 'up');
  for (const tool of [3, 4, 2, 1, 5, 7] as const) await player.drag(`item${tool}`, 'ice_box');
  await player.drag('baowenbei', 'ice_box'); // it isn't finished
  for (const tool of [8, 9, 11] as const) await player.drag(`item${tool}`, 'ice_box');
  await player.drag('item6', 'floor_box');
  await player.drag('item12', 'floor_box');
  await player.drag('baowenbei', 'ice_box');
  await player.drag('item13', 'ice_box');
};

/** Sawn without a line to saw along. */
export const lose: Level = async player => {
  await player.drag('item3', 'ice_box');
  await player.drag('item2', 'ice_box');
};
