/*
 * Builds three plays: nine gestures in test order, with the trumpet flower as trap.
 */
import type scene from './Level-29593.scene.ts';
import { pairPlays } from './seatedPair.play.ts';

export const { win, lose, loseByTrap } = pairPlays<typeof scene>(
  ['give', 'give', ['chouti down', 'give'], 'give', 'give', 'give', 'give', 'up', 'up'],
  { trap: 'prop_11' },
);
