import type { Play } from '../../../player/player.ts';
import type scene from './Level-30882.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (const part of [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12] as const) await player.drag(`item${part}`, `area_${part}`);
};

/** The pliers come before the syringe. */
export const lose: Level = async player => {
  for (const part of [1, 2, 4] as const) await player.drag(`item${part}`, `area_${part}`);
};

/** Cotton shuts the worm in. */
export const loseWorm: Level = async player => {
  for (const part of [1, 2, 3, 4, 11] as const) await player.drag(`item${part}`, `area_${part}`);
};

/** The fish drips on the cotton. */
export const loseWet: Level = async player => {
  for (const part of [1, 2, 3, 4, 5, 11] as const) await player.drag(`item${part}`, `area_${part}`);
};

/** The teeth are brushed, and the lump is still there. */
export const loseInTheEnd: Level = async player => {
  for (const part of [1, 2, 3, 4, 5, 6, 11, 12] as const) await player.drag(`item${part}`, `area_${part}`);
};
