import { fillingBowls } from './bowl.play.ts';

export const { win, lose } = fillingBowls([
  [1, 2],
  [4, 1, 3],
  [5, 6],
  [1, 7, 8],
  [2, 1, 2],
]);
