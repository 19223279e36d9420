import { doorPlays } from './doorCheck.play.ts';
import type scene from './Level-29663.scene.ts';

export const { win, lose } = doorPlays<typeof scene>(
  ['xifu', 1],
  ['pixie', 2],
  ['mabu', 3],
  ['saoba', 4],
  ['shuitong', 5],
  ['tuobu', 6],
  ['mantou', 7],
  ['paizi', 8],
  ['yaoshi', 9],
);
