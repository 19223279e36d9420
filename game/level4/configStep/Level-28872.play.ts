/*
 * Builds the plays from one ordered solution; step 8 must precede the lampshade drag, which it
 * uncovers.
 */
import { finalDoorPlays } from './doorCheck.play.ts';
import type scene from './Level-28872.scene.ts';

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
  p => p.drag('dengzhao', 'area_12'),
  13,
);
