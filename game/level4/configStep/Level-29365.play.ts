import { doorPlays } from './doorCheck.play.ts';
import type scene from './Level-29365.scene.ts';

export const { win, lose } = doorPlays<typeof scene>(
  ['lazhu', 1],
  ['hongjiu', 2],
  ['pipa', 3],
  ['tanzi', 4],
  ['meigui', 5],
  ['qunzi', 6],
  ['zhentou', 7],
  ['saoba', 8],
  ['shou', 9],
);
