/*
 * Builds plays for two routes through the same door. The main one drags `waitao` to step 12;
 * `loseTrap` skips that, drags `jinyi` after 13, and keeps only the `win` play of its route.
 */
import { doorPlays, finalDoorPlays } from './doorCheck.play.ts';
import type scene from './Level-28878.scene.ts';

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
  p => p.doubleTap('guizi'),
  p => p.drag('qunzi', 'area_11'),
  p => p.drag('waitao', 'area_12'),
  13,
  14,
  15,
);
/** He shines like an emperor. */
export const loseTrap = doorPlays<typeof scene>(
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
  p => p.doubleTap('guizi'),
  p => p.drag('qunzi', 'area_11'),
  13,
  p => p.drag('jinyi', 'area_16'),
  14,
  15,
).win;
