import type { Play } from '../../../player/player.ts';
import type scene from './Level-30635.scene.ts';

type Level = Play<typeof scene>;

/** Seven rhymes. */
export const win: Level = async player => {
  for (let step = 1; step <= 7; step++) await player.tap('c1');
};

/** Nobody cuts grass with a book, though it rhymes; the second time he remembers. */
export const lose: Level = async player => {
  await player.tap('c1');
  await player.tap('c2');
  await player.revive();
  for (let step = 2; step <= 7; step++) await player.tap('c1');
};
