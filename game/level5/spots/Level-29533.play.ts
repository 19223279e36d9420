/*
 * Plays the auction level both ways: three touches beside the spots lose it, and touching the
 * spots kind by kind wins it.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-29533.scene.ts';

/**
 * How many spots each kind has, 22 in all; it must agree with the places in the scene.
 */
const SPOTS = [1, 1, 3, 1, 3, 2, 2, 5, 4];
const HELD = ['2_1', '6_2'];

/** The carpet and the floor are as old as they look. */
export const lose: Play<typeof scene> = async player => {
  for (const [x, y] of [
    [0, -20],
    [200, -130],
    [-200, -160],
  ] as const)
    await player.slide([x, y], [x, y]);
};

export const win: Play<typeof scene> = async player => {
  for (const [i, count] of SPOTS.entries()) {
    for (let spot = 1; spot <= count; spot++) {
      if (HELD.includes(`${i + 1}_${spot}`)) await player.hold(`longBox${i + 1}_${spot}` as 'imgNode', 1);
      else await player.tap(`clickBox${i + 1}_${spot}` as 'imgNode');
    }
  }
};
