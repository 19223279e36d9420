import type scene from './Level-29831.scene.ts';
import { pairPlays } from './seatedPair.play.ts';

export const { win, lose, loseByTrap } = pairPlays<typeof scene>(
  ['give', 'give', ['chouti down', 'host'], 'give', 'down', 'give', 'tap', 'double'],
  { trap: 'prop_9' },
);
