/*
 * Derives both runs from eight answers matching the scene's `first` values.
 */
import { swapping } from './pairStory.play.ts';

export const { win, loseForGood: lose } = swapping([
  'left',
  'right',
  'left',
  'right',
  'left',
  'right',
  'right',
  'onto, left',
]);
