import { fillingBowls } from './bowl.play.ts';

export const { win, lose } = fillingBowls([
  [1, 3],
  [4, 6],
  [2, 3],
  [1, 4, 5],
]);
