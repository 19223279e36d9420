import type { Play } from '../../../player/player.ts';
import type scene from './Level-29627.scene.ts';

type Level = Play<typeof scene>;

/** One answer is too good. */
export const win: Level = async player => {
  for (let step = 1; step <= 10; step++) await player.tap(step === 4 ? 'c2' : 'c1');
};

/** Two of them, and he is wide awake. */
export const lose: Level = async player => {
  await player.tap('c2');
  await player.tap('c3');
};
