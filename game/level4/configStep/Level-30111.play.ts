/*
 * Feeds one ordered list of numbers, double taps and a named pair to finalDoorPlays, which hands
 * back all three plays.
 */
import { finalDoorPlays } from './doorCheck.play.ts';
import type scene from './Level-30111.scene.ts';

export const { win, lose, loseAtOnce } = finalDoorPlays<typeof scene>(
  1,
  2,
  3,
  4,
  p => p.doubleTap('xiangzi'),
  5,
  6,
  7,
  8,
  9,
  p => p.doubleTap('bingxiang'),
  10,
  11,
  12,
  13,
  14,
  15,
  16,
  p => p.doubleTap('chouti'),
  ['lian', 17],
  18,
);
