/*
 * Feeds swapping eight answers, in the order of the scene's steps.
 */
import { swapping } from './pairStory.play.ts';

export const { win, loseForGood: lose } = swapping([
  'right',
  'right',
  'left',
  'right',
  'left',
  'right',
  'right',
  'onto, right',
]);
