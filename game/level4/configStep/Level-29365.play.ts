/*
 * Runs the steps in order; step 8 needs a double tap on the cupboard before the lute is dragged.
 */
import { finalDoorPlays } from './doorCheck.play.ts';
import type scene from './Level-29365.scene.ts';

export const { win, lose, loseAtOnce } = finalDoorPlays<typeof scene>(
  1,
  2,
  3,
  4,
  5,
  6,
  7,
  p => p.doubleTap('gui'),
  p => p.drag('pipa', 'area_8'),
  9,
  10,
  11,
  12,
  13,
  14,
  15,
);
