import { doorPlays } from './doorCheck.play.ts';
import type scene from './Level-29789.scene.ts';

export const { win, lose } = doorPlays<typeof scene>(
  ['yuebing', 1],
  ['zhu', 2],
  ['qiu', 3],
  ['putao', 4],
  ['wanzi', 5],
  ['mianqiu', 6],
  ['yanjing', 7],
  ['kouzi', 8],
  ['tangyuan', 9],
  10,
);
