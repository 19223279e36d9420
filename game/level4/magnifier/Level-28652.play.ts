import type scene from './Level-28652.scene.ts';
import { judgePlays } from './underGlass.play.ts';

export const { win, lose, loseEarly } = judgePlays<typeof scene>(
  [0, 111, 112],
  [1, 211],
  [0, 311, 312],
  [1, 411],
  [1, 511, 512],
  [0, 611, 612],
  [1, 711, 712],
);
