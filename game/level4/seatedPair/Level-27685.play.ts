/*
 * Lists the moves that play level 27685 through, for a win, a loss and a loss by trap.
 */
import type scene from './Level-27685.scene.ts';
import { pairPlays } from './seatedPair.play.ts';

/**
 * Entry n answers test n of the scene, so the two lists must keep the same order. Test 3 hides its
 * ice cream behind `bingxiang`, so the fridge gets its double tap before the give; test 8 likewise
 * needs `chouti` pulled down first. Test 9 has no prop to hand over and is a plain swipe up. The
 * trap is named by test id: `prop_10` belongs to test 10.
 */
export const { win, lose, loseByTrap } = pairPlays<typeof scene>(
  ['give', 'give', ['bingxiang double', 'give'], 'give', 'give', 'give', 'give', ['chouti down', 'give'], 'up'],
  { trap: 'prop_10' },
);
