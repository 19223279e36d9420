import { doorPlays } from './doorCheck.play.ts';
import type scene from './Level-29583.scene.ts';

export const { win, lose } = doorPlays<typeof scene>(
  ['haimian', 1],
  ['luntai', 2],
  ['mabu', 3],
  ['yezi', 4],
  ['kouhong', 5],
  ['caomao', 6],
  ['guazi', 7],
  ['zhijin', 8],
  ['yaoshi', 9],
);
