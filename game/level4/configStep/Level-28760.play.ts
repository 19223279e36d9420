import { doorPlays } from './doorCheck.play.ts';
import type scene from './Level-28760.scene.ts';

export const { win, lose } = doorPlays<typeof scene>(
  1,
  2,
  3,
  4,
  5,
  6,
  7,
  9,
  10,
  p => p.tap('baoxiang'),
  p => p.drag('xuezi', 'area_11'),
  12,
  13,
);
