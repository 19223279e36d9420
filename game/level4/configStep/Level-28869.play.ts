import { doorPlays } from './doorCheck.play.ts';
import type scene from './Level-28869.scene.ts';

export const { win, lose } = doorPlays<typeof scene>(
  1,
  2,
  3,
  4,
  5,
  6,
  7,
  p => p.hold('shouji'),
  11,
  p => p.drag('tanzi', 'area_12'),
  13,
);
