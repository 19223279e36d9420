/*
 * Scripts the endings by step id; functions stand in where steps 8 and 9 need the moon, the opened
 * cupboard and the belt instead of a plate.
 */
import { doorPlays, finalDoorPlays } from './doorCheck.play.ts';
import type scene from './Level-28879.scene.ts';

export const { win, lose, loseAtOnce } = finalDoorPlays<typeof scene>(
  1,
  2,
  3,
  4,
  5,
  6,
  7,
  p => p.drag('yueliang', 'area_8'),
  p => p.doubleTap('guizi'),
  p => p.drag('pidai', 'area_9'),
  10,
  11,
  12,
  13,
  14,
);
/** Out of the open window flies the moon. */
export const loseMoon = doorPlays<typeof scene>(1, 2, 3, 4, 5, 6, 7, 10, 11, 12, 13, 14).win;
