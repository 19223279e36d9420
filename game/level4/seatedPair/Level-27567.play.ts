import type scene from './Level-27567.scene.ts';
import { pairPlays } from './seatedPair.play.ts';

export const { win, lose, loseByTrap } = pairPlays<typeof scene>(
  ['double', 'tap', 'give', 'right', 'hold', 'give', 'give', 'up', 'give'],
  { trap: 'prop_10' },
);
