import type { Play } from '../../../player/player.ts';
import type scene from './Level-24676.scene.ts';

type Level = Play<typeof scene>;

/** Not one admission. */
export const win: Level = async player => {
  for (let step = 1; step <= 7; step++) await player.tap('c1');
};

/** She pleads guilty for him every other time. */
export const lose: Level = async player => {
  for (let step = 1; step <= 7; step++) await player.tap(step % 2 ? 'c2' : 'c1');
};
