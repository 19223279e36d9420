import { doorPlays } from './doorCheck.play.ts';
import type scene from './Level-30024.scene.ts';

export const { win, lose } = doorPlays<typeof scene>(
  ['pifeng', 1],
  ['maozi', 2],
  ['tang', 3],
  ['qiang', 4],
  ['xiong', 5],
  ['youxi', 6],
  ['huaban', 7],
  ['jimu', 8],
  9,
);
