/*
 * Lists the moves that win and lose level 28214, which names no trap.
 */
import type scene from './Level-28214.scene.ts';
import { pairPlays } from './seatedPair.play.ts';

/**
 * Ten entries, played in order. Where an entry is a list, its first step prepares the second:
 * 'kongbei > jixue' has to be done before the fourth give, and 'jilong up' before the sixth move,
 * the one that goes to the host. The second entry is a bare tap with nothing to give.
 */
export const { win, lose } = pairPlays<typeof scene>([
  'give',
  'tap',
  'give',
  ['kongbei > jixue', 'give'],
  'give',
  ['jilong up', 'host'],
  'give',
  'give',
  ['qianbao double', 'give'],
  ['xiuzi double', 'give'],
]);
