/*
 * Builds the winning play and two losing ones from one list of nineteen steps; step 11 is a drag
 * of `yeren`, as it takes no stone.
 */
import { finalDoorPlays } from './doorCheck.play.ts';
import type scene from './Level-30034.scene.ts';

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
  p => p.drag('yeren', 'area_11'),
  12,
  13,
  14,
  15,
  16,
  17,
  18,
  19,
);
