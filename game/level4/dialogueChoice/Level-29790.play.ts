import type { Play } from '../../../player/player.ts';
import type scene from './Level-29790.scene.ts';

type Level = Play<typeof scene>;

const PICTURES = 12;

export const win: Level = async player => {
  await player.tap('p1'); // large, and the answer makes it small again
  await player.wait(0.3);
  for (let step = 1; step <= PICTURES; step++) await player.tap('c1');
};

/** She believes in the big fish. */
export const lose: Level = async player => {
  for (let step = 1; step <= PICTURES; step++) await player.tap(step === 1 ? 'c2' : 'c1');
};
