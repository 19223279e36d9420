/*
 * Lists the gestures for tests 1 to 9; the ninth needs drawer, carving, then giving.
 */
import type scene from './Level-29747.scene.ts';
import { pairPlays } from './seatedPair.play.ts';

export const { win, lose, loseByTrap } = pairPlays<typeof scene>(
  ['give', 'host', 'host', 'give', 'double', 'give', 'host', 'give', ['chouti down', 'prop_11 > taoshu', 'give']],
  { trap: 'prop_2', instead: 2 },
);
