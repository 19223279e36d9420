/*
 * Lists nine rounds' gestures in test order; right is the seat swap of test 4.
 */
import type scene from './Level-29828.scene.ts';
import { pairPlays } from './seatedPair.play.ts';

export const { win, lose, loseByTrap } = pairPlays<typeof scene>(
  ['double', 'tap', 'give', 'right', 'give', 'give', 'give', ['chouti down', 'give'], 'give'],
  { trap: 'prop_10' },
);
