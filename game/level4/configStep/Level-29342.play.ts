/*
 * Runs the 16 steps in order, writing out 14 and 15 because they drag socks and shoes instead of a
 * peg.
 */
import { finalDoorPlays } from './doorCheck.play.ts';
import type scene from './Level-29342.scene.ts';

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
  11,
  12,
  13,
  p => p.drag('wazi', 'area_14'),
  p => p.drag('xiezi', 'area_15'),
  16,
);
