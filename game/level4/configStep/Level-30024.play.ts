/*
 * Plays the level to its end, dragging the tie and the certificate by name to their steps' areas.
 */
import { finalDoorPlays } from './doorCheck.play.ts';
import type scene from './Level-30024.scene.ts';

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
  p => p.drag('lingdai', 'area_13'),
  14,
  15,
  16,
  17,
  p => p.doubleTap('zhixiang'),
  p => p.drag('jiangzhuang', 'area_18'),
  19,
);
