/*
 * Builds the plays from one ordered solution; the wardrobe is opened before the hair dryer inside
 * it is dragged to 12.
 */
import { finalDoorPlays } from './doorCheck.play.ts';
import type scene from './Level-28876.scene.ts';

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
  p => p.doubleTap('guimen'),
  p => p.drag('chuifengji', 'area_12'),
  13,
  p => p.drag('denglong', 'area_14'),
  15,
  16,
  17,
  18,
);
