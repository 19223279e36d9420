/*
 * Builds four plays; the ninth gesture needs no opening, since the second opened the fridge.
 */
import type scene from './Level-29664.scene.ts';
import { pairPlays } from './seatedPair.play.ts';

export const { win, lose, loseByTrap, loseByOne } = pairPlays<typeof scene>(
  ['give', ['bingxiang double', 'give'], 'give', ['chouti down', 'give'], 'up', 'up', 'give', 'double', 'give'],
  { trap: 'prop_10', both: 9 },
);
