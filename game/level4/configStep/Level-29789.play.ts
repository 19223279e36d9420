import { doorPlays, finalDoorPlays } from './doorCheck.play.ts';
import type scene from './Level-29789.scene.ts';

export const { win, lose, loseAtOnce } = finalDoorPlays<typeof scene>(
  1,
  2,
  3,
  4,
  5,
  6,
  7,
  8,
  9,
  10,
  ['xiandan', 11],
  12,
  ['jingubang', 13],
  14,
);

/** Fire before the elixir, and all the rest doesn't help. */
export const { win: loseTrap } = doorPlays<typeof scene>(1, 6, 19, ['jingubang', 20], 2, 3, 4, 5, 7, 8, 9, 10, 14);
