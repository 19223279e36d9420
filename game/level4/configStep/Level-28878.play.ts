import { doorPlays } from './doorCheck.play.ts';
import type scene from './Level-28878.scene.ts';

export const { win, lose } = doorPlays<typeof scene>(
  ['jiandao', 5],
  ['mojing', 2],
  ['erji', 3],
  ['weiyi', 1],
  ['xie', 4],
  ['shouji', 6],
  ['naicha', 7],
  ['yaoshi', 8],
);
