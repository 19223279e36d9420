import type { Play } from '../../../player/player.ts';
import type scene from './Level-24514.scene.ts';

type Level = Play<typeof scene>;

/** One slip is forgiven. */
export const win: Level = async player => {
  await player.tap('c2');
  for (let step = 2; step <= 8; step++) await player.tap('c1');
};

/** A mother who says nothing that a mother would say is none. */
export const lose: Level = async player => {
  for (let step = 1; step <= 8; step++) await player.tap(step % 2 ? 'c2' : 'c1');
};
