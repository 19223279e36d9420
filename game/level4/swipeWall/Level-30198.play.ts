import { swapping } from './pairStory.play.ts';

export const { win, loseForGood: lose } = swapping([
  'right',
  'left',
  'left',
  'right',
  'left',
  'right',
  'right',
  'split',
]);
