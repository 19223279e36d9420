import type { Play } from '../../../player/player.ts';
import type scene from './Level-25689.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (let step = 1; step <= 6; step++) await player.tap('c1');
};

/** Three hearts are three wrong words. */
export const lose: Level = async player => {
  for (let step = 1; step <= 3; step++) await player.tap('c2');
};
