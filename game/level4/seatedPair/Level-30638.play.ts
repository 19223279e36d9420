import type scene from './Level-30638.scene.ts';
import { pairPlays } from './seatedPair.play.ts';

export const { win, lose } = pairPlays<typeof scene>([
  'give',
  'give',
  'give',
  'give',
  'give',
  'tap',
  'give',
  ['chuang double', 'huoba > after_chuang', 'give'],
  'hold',
]);
