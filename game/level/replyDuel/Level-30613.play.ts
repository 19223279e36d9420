/*
 * Seven taps on the same choice get past all seven steps, and a single tap on another loses.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-30613.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (let step = 1; step <= 7; step++) await player.tap('c1');
};

/** One shouldn't praise horns that hurt. */
export const lose: Level = async player => {
  await player.tap('c2');
};
