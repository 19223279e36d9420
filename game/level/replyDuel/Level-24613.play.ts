import type { Play } from '../../../player/player.ts';
import type scene from './Level-24613.scene.ts';

type Level = Play<typeof scene>;

/** He does everything. */
export const win: Level = async player => {
  for (let step = 1; step <= 7; step++) await player.tap('c1');
};

/** She does everything herself. */
export const lose: Level = async player => {
  for (let step = 1; step <= 7; step++) await player.tap(step % 2 ? 'c2' : 'c1');
};
