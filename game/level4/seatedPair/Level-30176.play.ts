import type scene from './Level-30176.scene.ts';
import { pairPlays } from './seatedPair.play.ts';

export const { win, lose, loseByTrap } = pairPlays<typeof scene>(
  [
    'give',
    ['chouti down', 'give'],
    ['dianshi double', 'give'],
    ['dong double', 'give'],
    ['bao up', 'give'],
    'give',
    'give',
    ['chuang double', 'give'],
    'host',
  ],
  { trap: 'prop_10' },
);
