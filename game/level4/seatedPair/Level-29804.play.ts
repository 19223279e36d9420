/*
 * Lists nine rounds' gestures in test order; seven and eight open their hiding place first.
 */
import type scene from './Level-29804.scene.ts';
import { pairPlays } from './seatedPair.play.ts';

export const { win, lose, loseByTrap } = pairPlays<typeof scene>(
  ['give', 'give', 'give', 'give', 'give', 'give', ['dong double', 'give'], ['chouti down', 'give'], 'give'],
  { trap: 'prop_10' },
);
