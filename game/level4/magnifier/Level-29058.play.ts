import type scene from './Level-29058.scene.ts';
import { judgePlays } from './underGlass.play.ts';

export const { win, lose, loseEarly } = judgePlays<typeof scene>(
  [1, 111, 112],
  [0, 211, 212],
  [1, 311, 312],
  [0, 411, 412],
  [1, 511, 512],
);
