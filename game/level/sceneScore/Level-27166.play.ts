import type { Play } from '../../../player/player.ts';
import type scene from './Level-27166.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('item2', 'yard_box'); // nothing has been cut yet
  for (const tool of [1, 2, 3, 4, 15] as const) await player.drag(`item${tool}`, 'yard_box');
  await player.drag('item5', 'pillar_box');
  await player.drag('item6', 'window_box');
  await player.drag('item7', 'wall_box');
  await player.drag('item8', 'tub_box');
  await player.drag('item9', 'tub_box');
  for (const tool of [11, 12, 16] as const) await player.drag(`item${tool}`, 'roof_box');
  await player.drag('item13', 'desk_box');
  await player.drag('item14', 'desk_box');
  await player.drag('item10', 'wall_box');
};

/** Tiles on a crooked pillar. */
export const lose: Level = async player => {
  await player.drag('item11', 'roof_box');
  await player.drag('item12', 'roof_box');
};
