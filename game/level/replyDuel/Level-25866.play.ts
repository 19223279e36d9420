import type { Play } from '../../../player/player.ts';
import type scene from './Level-25866.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (let step = 1; step <= 5; step++) await player.tap('c1');
  await player.swipe('lianzi_box', 'right');
};

/** Three hearts are three wrong words. */
export const lose: Level = async player => {
  for (let step = 1; step <= 3; step++) await player.tap('c2');
};
