import type { Play } from '../../../player/player.ts';
import type scene from './Level-27181.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (const part of [1, 2, 3, 4, 5, 6, 7, 8, 9] as const) await player.drag(`item${part}`, `area_${part}`);
  await player.drag('item11', 'item10');
  await player.drag('item12', 'area_12');
  for (const part of [13, 14, 15] as const) await player.drag(`item${part}`, `area_${part}`);
};

/** The pillow comes before the rest. */
export const lose: Level = async player => {
  for (const part of [1, 2, 3, 4, 5, 6, 7, 15] as const) await player.drag(`item${part}`, `area_${part}`);
};

/** The bag flies off without its stones, and nobody misses it before bedtime. */
export const loseEmptyBag: Level = async player => {
  for (const part of [1, 2, 3, 4, 5, 6, 7, 10, 15] as const) await player.drag(`item${part}`, `area_${part}`);
};

/** The tent lies on a hedgehog. */
export const loseOnHedgehog: Level = async player => {
  for (const part of [2, 1, 3, 4, 15] as const) await player.drag(`item${part}`, `area_${part}`);
};
