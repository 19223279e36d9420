import type { Play } from '../../../player/player.ts';
import type scene from './Level-30925.scene.ts';

type Level = Play<typeof scene>;

/** Ten lies, one of them a poor one, and one shovel. */
export const win: Level = async player => {
  for (let step = 1; step <= 10; step++) await player.tap(step === 2 ? 'c2' : 'c1');
  await player.drag('chan', 'boy');
  await player.drag('chan', 'spot');
};

/** Talking instead of digging loses. */
export const lose: Level = async player => {
  for (let step = 1; step <= 11; step++) await player.tap('c1');
};
