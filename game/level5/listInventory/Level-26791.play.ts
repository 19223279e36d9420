import type { Play } from '../../../player/player.ts';
import type scene from './Level-26791.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (const part of [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11] as const) await player.drag(`item${part}`, `area_${part}`);
};

/** It hurts when his wife twists an ear that is still awake. */
export const lose: Level = async player => {
  for (const part of [1, 7] as const) await player.drag(`item${part}`, `area_${part}`);
};

/** Salve seals the fish in. */
export const loseFish: Level = async player => {
  for (const part of [1, 2, 3, 9, 4, 5, 6, 7, 8, 10, 11] as const) await player.drag(`item${part}`, `area_${part}`);
};
