import type scene from './Level-28690.scene.ts';
import { judgePlays } from './underGlass.play.ts';

export const { win, lose, loseEarly } = judgePlays<typeof scene>(
  [1, 111, 112],
  [0, 211, 212],
  [1, 311, 312],
  [1, 411, 412],
  [0, 511, 512],
);
