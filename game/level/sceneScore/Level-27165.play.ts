import type { Play } from '../../../player/player.ts';
import type scene from './Level-27165.scene.ts';

type Level = Play<typeof scene>;

const prepare: Level = async player => {
  for (const tool of [1, 2, 3, 4] as const) await player.drag(`item${tool}`, 'ground');
  await player.drag('item6', 'owner');
  for (const tool of [7, 8, 9, 10, 11, 13] as const) await player.drag(`item${tool}`, 'rod_box');
};

export const win: Level = async player => {
  await player.drag('item2', 'ground'); // nothing to put it in
  await prepare(player);
  await player.drag('item15', 'water'); // nothing to lay it on
  await player.drag('item5', 'rest_box');
  await player.swipe('sym_4_close_box', 'right');
  await player.drag('yuer_move', 'water');
  await player.drag('item15', 'water');
};

/** Cast where no fish has been invited. */
export const lose: Level = async player => {
  await prepare(player);
  await player.drag('item5', 'rest_box');
  await player.drag('item15', 'water');
};
