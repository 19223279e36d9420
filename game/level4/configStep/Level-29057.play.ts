import { finalDoorPlays } from './doorCheck.play.ts';
import type scene from './Level-29057.scene.ts';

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
  p => p.drag('yijia', 'area_11'),
  12,
);
