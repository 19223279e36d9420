import type { Play } from '../../../player/player.ts';
import type scene from './Level-26873.scene.ts';

type Level = Play<typeof scene>;

/** One lie is forgiven. */
export const win: Level = async player => {
  for (let step = 1; step <= 9; step++) await player.tap(step === 2 ? 'c2' : 'c1');
};

/** Every other answer is a lie. */
export const lose: Level = async player => {
  for (let step = 1; step <= 9; step++) await player.tap(step % 2 ? 'c2' : 'c1');
};
