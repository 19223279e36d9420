import { finalDoorPlays } from './doorCheck.play.ts';
import type scene from './Level-29663.scene.ts';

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
  p => p.drag('yi', 'area_12'),
  13,
  14,
);
/** His hair is done before he is dressed. */
export const { win: loseTrap } = finalDoorPlays<typeof scene>(1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 15, 14);
