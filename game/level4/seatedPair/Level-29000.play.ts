/*
 * Builds three plays: eight gestures for eight tests, and the bouquet as trap.
 */
import type scene from './Level-29000.scene.ts';
import { pairPlays } from './seatedPair.play.ts';

export const { win, lose, loseByTrap } = pairPlays<typeof scene>(
  ['give', 'give', 'give', ['dong double', 'give'], 'down', 'give', 'give', 'hold'],
  { trap: 'prop_9' },
);
