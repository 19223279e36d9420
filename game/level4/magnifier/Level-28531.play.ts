import type scene from './Level-28531.scene.ts';
import { judgePlays } from './underGlass.play.ts';

export const { win, lose } = judgePlays<typeof scene>(
  [1, 111, 112],
  [0, 211, 212],
  [1, 311, 312],
  [0, 411, 412],
  [1, 511, 512],
  [0, 611, 612],
  [1, '711:up', 712],
);
