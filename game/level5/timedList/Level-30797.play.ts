/*
 * Taps the names in `ASKED` in their listed order, waiting for each tap to finish before starting
 * the next.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-30797.scene.ts';

type Level = Play<typeof scene>;

const ASKED = [
  'plant',
  'paper',
  'duster',
  'coat',
  'scarf',
  'tank',
  'bottle',
  'pig',
  'egg',
  'couplet',
  'cat',
  'shoe',
  'curtain',
  'remote',
  'photo',
] as const;

export const win: Level = async player => {
  for (const thing of ASKED) await player.tap(thing);
};
