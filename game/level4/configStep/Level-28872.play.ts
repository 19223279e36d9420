import { doorPlays } from './doorCheck.play.ts';
import type scene from './Level-28872.scene.ts';

export const { win, lose } = doorPlays<typeof scene>(
  ['huasa', 1],
  ['chuanglian', 2],
  ['kaodian', 3],
  ['maozi', 4],
  ['guazhong', 5],
  ['hua', 6],
  ['tuoxie', 7],
  ['dengpao', 8],
  ['yaoshi', 9],
);
