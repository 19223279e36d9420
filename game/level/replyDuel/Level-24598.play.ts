import type { Play } from '../../../player/player.ts';
import type scene from './Level-24598.scene.ts';

type Level = Play<typeof scene>;

/** One of them gets an answer, the others get praise for somebody else. */
export const win: Level = async player => {
  for (let step = 1; step <= 7; step++) await player.tap(step === 2 ? 'c3' : 'c1');
};

/** Honest answers bring more questions. */
export const lose: Level = async player => {
  for (let step = 1; step <= 7; step++) await player.tap(step % 2 ? 'c2' : 'c1');
};
