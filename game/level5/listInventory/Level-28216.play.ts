import type { Play } from '../../../player/player.ts';
import type scene from './Level-28216.scene.ts';

type Level = Play<typeof scene>;

const knead: Level = async player => {
  for (const some of [
    'basin',
    'egg',
    'sugar',
    'soda',
    'honey',
    'oil',
    'beater',
    'flour',
    'spoon',
    'film',
    'knife',
  ] as const)
    await player.drag(some, 'board');
};

export const win: Level = async player => {
  await knead(player);
  for (const some of ['plate', 'beans', 'walnut', 'raisins', 'chestnut', 'peanut', 'coconut'] as const)
    await player.drag(some, 'board');
  for (const some of ['rice', 'hand'] as const) await player.drag(some, 'board');
  await player.drag('fullPlate', 'fullBasin');
  for (const some of ['steamer', 'cherry', 'ribbon'] as const) await player.drag(some, 'board');
};

/** A plate is wrapped as a present. */
export const lose: Level = async player => {
  await knead(player);
  await player.drag('ribbon', 'board');
};
