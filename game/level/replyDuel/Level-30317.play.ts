import type { Play } from '../../../player/player.ts';
import type scene from './Level-30317.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (let step = 1; step <= 6; step++) await player.tap('c1');
  await player.swipe('action1', 'up');
  await player.drag('pic', 'v7');
};

/** No words help against somebody who eats everything. */
export const lose: Level = async player => {
  for (let step = 1; step <= 7; step++) await player.tap('c1');
};
