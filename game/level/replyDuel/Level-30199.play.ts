import type { Play } from '../../../player/player.ts';
import type scene from './Level-30199.scene.ts';

type Level = Play<typeof scene>;

/** A kind word for everything, and then he speaks for himself. */
export const win: Level = async player => {
  for (let step = 1; step <= 7; step++) await player.tap('c1');
  await player.swipe('action1', 'up');
  await player.tap('action2');
};

/** Kind, and the wrong word for this old woman. */
export const lose: Level = async player => {
  await player.tap('c1');
  await player.tap('c2');
};
