import type scene from './Level-28830.scene.ts';
import { judgePlays } from './underGlass.play.ts';

export const { win, lose, loseEarly } = judgePlays<typeof scene>(
  [1, 111, 121],
  [0, 211, 221],
  [1, 311, 321],
  [0, 411, 421],
  [1, 511, 521],
  [0, 611, 621],
  [2, 711, 721],
);
