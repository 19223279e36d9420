/*
 * Feeds finalDoorPlays the winning order of level 28869, where old_10 must open before fengguan
 * can be dragged.
 */
import { finalDoorPlays } from './doorCheck.play.ts';
import type scene from './Level-28869.scene.ts';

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
  11,
  12,
  p => p.doubleTap('old_10'),
  p => p.drag('fengguan', 'area_13'),
  14,
);
