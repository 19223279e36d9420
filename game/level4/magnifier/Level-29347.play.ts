import type scene from './Level-29347.scene.ts';
import { judgePlays } from './underGlass.play.ts';

export const { win, lose } = judgePlays<typeof scene>(
  [1, 111, 112, 113],
  [1, 211, 212, 213],
  [1, 311, 312, 313],
  [0, 411, 412, '413:fu'],
);
