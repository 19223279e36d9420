/*
 * Lists the moves that win level 27768, and how it is lost with and without the trap.
 */
import type scene from './Level-27768.scene.ts';
import { pairPlays } from './seatedPair.play.ts';

/**
 * Tests 2, 4, 7 and 8 are marked `to: 'host'` in the scene, so their moves end in 'host' where the
 * others give to a woman. Test 2 also needs the drawer pulled down before its torch can be used.
 * The trap is `prop_8`, the same prop that test 8 wants for the host and that test 11 takes when
 * it goes the wrong way.
 */
export const { win, lose, loseByTrap } = pairPlays<typeof scene>(
  ['give', ['chouti down', 'host'], 'give', 'host', 'give', 'give', 'host', 'host', 'up'],
  { trap: 'prop_8', instead: 8 },
);
