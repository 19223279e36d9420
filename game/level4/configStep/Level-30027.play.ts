/*
 * Builds the winning play of level 30027: sixteen steps in order, with a double tap on `bu` before
 * step 6, which lies behind it.
 */
import { finalDoorPlays } from './doorCheck.play.ts';
import type scene from './Level-30027.scene.ts';

export const { win } = finalDoorPlays<typeof scene>(
  1,
  2,
  3,
  4,
  5,
  p => p.doubleTap('bu'),
  6,
  7,
  8,
  9,
  10,
  11,
  12,
  13,
  14,
  15,
  16,
);
