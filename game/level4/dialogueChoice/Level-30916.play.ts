import type { Play } from '../../../player/player.ts';
import type scene from './Level-30916.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (let step = 1; step <= 6; step++) await player.tap('c1');
  await player.hold('longBox_7');
  await player.drag('moveBox_7', 'coffin');
};

/** An honest word is enough. */
export const lose: Level = async player => {
  for (let step = 1; step <= 2; step++) await player.tap('c1');
  await player.tap('c2');
};

/** Among ghosts a human one is. */
export const loseAmongGhosts: Level = async player => {
  for (let step = 1; step <= 7; step++) await player.tap('c1');
};
