/*
 * Builds the winning and losing plays from one ordered solution; the suitcase opens at 3, before
 * the helmet is dragged at 11.
 */
import { finalDoorPlays } from './doorCheck.play.ts';
import type scene from './Level-28871.scene.ts';

export const { win, lose, loseAtOnce } = finalDoorPlays<typeof scene>(
  1,
  2,
  p => p.doubleTap('old_3'),
  4,
  5,
  6,
  7,
  8,
  9,
  10,
  p => p.drag('toukui', 'area_11'),
  12,
  p => p.drag('yangqi', 'area_13'),
  14,
  15,
);
