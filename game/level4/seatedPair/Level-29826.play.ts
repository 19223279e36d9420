/*
 * Lists nine rounds' gestures in test order; down and left serve tests 2 and 6.
 */
import type scene from './Level-29826.scene.ts';
import { pairPlays } from './seatedPair.play.ts';

export const { win, lose, loseByTrap } = pairPlays<typeof scene>(
  ['give', 'down', ['chouti down', 'give'], 'host', 'double', 'left', 'give', 'give', 'give'],
  { trap: 'prop_10' },
);
