import type { Play } from '../../../player/player.ts';
import type scene from './Level-31311.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (let step = 1; step <= 6; step++) await player.tap('c1');
};

/** One wrong answer is enough, and the way back leads to its question. */
export const lose: Level = async player => {
  for (let step = 1; step <= 6; step++) await player.tap(step === 4 ? 'c2' : 'c1');
  await player.revive();
  for (let step = 4; step <= 6; step++) await player.tap('c1');
};
