import type scene from './Level-27559.scene.ts';
import { pairPlays } from './seatedPair.play.ts';

export const { win, lose, loseByTrap } = pairPlays<typeof scene>(
  [
    'hold',
    'give',
    'give',
    'give',
    ['computerBox up', 'give'],
    ['prop_10 > handNode', 'give'],
    'give',
    p => p.swipe('handBox', 'up'),
    ['drawerBox down', 'give'],
  ],
  { trap: 'prop_10', instead: 6 },
);
