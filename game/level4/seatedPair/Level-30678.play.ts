import type scene from './Level-30678.scene.ts';
import { pairPlays } from './seatedPair.play.ts';

export const { win, lose } = pairPlays<typeof scene>(
  [
    'give',
    'give',
    ['hua double', 'kuaizi > fan', 'give'],
    ['men tap', 'kaiguan tap', 'give'],
    ['chuang tap', 'give'],
    'give',
    'double',
    'hold',
  ],
  { atOnce: true },
);
