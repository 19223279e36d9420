import type scene from './Level-27617.scene.ts';
import { pairPlays } from './seatedPair.play.ts';

export const { win, lose, loseByTrap } = pairPlays<typeof scene>(
  ['give', 'give', 'host', ['chouti down', 'give'], 'give', 'up', 'double', 'give', 'double', 'give'],
  { trap: 'prop_3', instead: 3 },
);
