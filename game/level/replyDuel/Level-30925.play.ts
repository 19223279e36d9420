import type { Play } from '../../../player/player.ts';
import type scene from './Level-30925.scene.ts';

type Level = Play<typeof scene>;

/** Ten lies, and one shovel. */
export const win: Level = async player => {
  for (let step = 1; step <= 10; step++) await player.tap('c1');
  await player.drag('chan', 'boy');
  await player.drag('chan', 'spot');
};

/** Too honest for a pirate. */
export const lose: Level = async player => {
  await player.tap('c1');
  await player.tap('c2');
  await player.revive();
  for (let step = 2; step <= 10; step++) await player.tap('c1');
  await player.drag('chan', 'spot');
};
