import type { Play } from '../../../player/player.ts';
import type scene from './Level-29531.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (let step = 1; step <= 5; step++) await player.tap('c1');
  await player.drag('c1', 'c2');
  await player.drag('c2', 'c3');
  await player.tap('c3');
};

/** Three wrong answers; then the third question is asked again, and nothing else was lost. */
export const lose: Level = async player => {
  for (let step = 1; step <= 3; step++) await player.tap('c2');
  await player.revive();
  for (let step = 3; step <= 5; step++) await player.tap('c1');
  await player.drag('c3', 'c1');
  await player.drag('c1', 'c2');
  await player.tap('c2');
};
