import { swapping } from './pairStory.play.ts';

export const { win, loseForGood: lose } = swapping([
  'right',
  'right',
  'left',
  'right',
  'left',
  'right',
  'right',
  'knock',
]);
/** Half of all is right for both, also before the last wall. */
export const { win: winByHalves } = swapping(['right', 'knock', 'left', 'knock', 'left', 'right', 'right', 'knock']);
