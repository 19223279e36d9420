/*
 * Runs the steps in order, dragging the sunglasses for step 11 and swiping the coffin open before
 * step 15.
 */
import { finalDoorPlays } from './doorCheck.play.ts';
import type scene from './Level-29358.scene.ts';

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
  p => p.drag('mojing', 'area_11'),
  12,
  13,
  14,
  p => p.swipe('guan', 'up'),
  15,
  16,
);
