import type { Play } from '../../../player/player.ts';
import type scene from './Level-27338.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('item4', 'face_box'); // that is clean
  await player.drag('item14', 'hair_box'); // there is more than enough of it
  for (const tool of [1, 3, 5, 6, 4, 7, 8, 2, 9, 10, 13, 11, 12, 15, 14] as const)
    await player.drag(`item${tool}`, 'hair_box');
};

/** Dried with all the foam in it. */
export const lose: Level = async player => {
  for (const tool of [3, 5, 6, 4] as const) await player.drag(`item${tool}`, 'hair_box');
  await player.drag('item9', 'hair_box');
};
