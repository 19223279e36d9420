import type { Play } from '../../../player/player.ts';
import type scene from './Level-26964.scene.ts';

type Level = Play<typeof scene>;

/** Eight times around the word, and in the end all the money in one hand. */
export const win: Level = async player => {
  for (let step = 1; step <= 8; step++) await player.tap('c1');
  await player.drag('c1', 'c2');
  await player.drag('c3', 'c2');
  await player.tap('c2');
};

/** A single 钱 is only the forbidden word. */
export const lose: Level = async player => {
  for (let step = 1; step <= 8; step++) await player.tap('c1');
  await player.drag('c1', 'c2');
  await player.tap('c3');
};
