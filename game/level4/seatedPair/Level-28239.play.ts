/*
 * Builds the winning and losing plays from one gesture per test, in test order.
 */
import type scene from './Level-28239.scene.ts';
import { pairPlays } from './seatedPair.play.ts';

export const { win, lose } = pairPlays<typeof scene>([
  'give',
  'tap',
  'give',
  'give',
  'give',
  'double',
  ['shubao double', 'give'],
  'give',
  'hold',
]);
