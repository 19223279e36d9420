/*
 * Lists nine rounds' gestures in test order; round seven taps menBox through a callback.
 */
import type scene from './Level-29800.scene.ts';
import { pairPlays } from './seatedPair.play.ts';

export const { win, lose, loseByTrap } = pairPlays<typeof scene>(
  ['give', 'give', 'host', ['chouti down', 'give'], 'give', 'host', p => p.doubleTap('menBox'), 'give', 'give'],
  { trap: 'prop_10' },
);
