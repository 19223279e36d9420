import { doorPlays } from './doorCheck.play.ts';
import type scene from './Level-29885.scene.ts';

export const { win, lose } = doorPlays<typeof scene>(
  ['laji', 1],
  ['wazi', 2],
  p => p.swipe('chuanglian', 'left'),
  p => p.hold('dianshi'),
  p => p.swipe('tanzi', 'down'),
  ['tidao', 5],
  ['xizhuang', 6],
  ['lingjie', 8],
  9,
);
