/*
 * Lists the moves that win level 27822, and how it is lost with and without the trap.
 */
import type scene from './Level-27822.scene.ts';
import { pairPlays } from './seatedPair.play.ts';

/**
 * There are eight entries for the eight mothers, in the order of the tests. Tests 4 and 5 are the
 * light switch and the curtains, which are double tapped where they are and handed to nobody. Test
 * 8 keeps its cross behind `shou`, so the hand is pulled down before the give. The ninth test is
 * the trap, hence `prop_9`.
 */
export const { win, lose, loseByTrap } = pairPlays<typeof scene>(
  ['give', 'give', 'give', 'double', 'double', 'give', 'give', ['shou down', 'give']],
  { trap: 'prop_9' },
);
