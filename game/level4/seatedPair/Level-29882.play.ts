import type scene from './Level-29882.scene.ts';
import { pairPlays } from './seatedPair.play.ts';

export const { win, lose, loseByTrap } = pairPlays<typeof scene>(
  ['give', 'give', 'give', 'double', 'host', 'give', 'give', ['drawerBox down', 'moveBox_8 > prop_10', 'give'], 'give'],
  { trap: 'prop_10', instead: 8 },
);
