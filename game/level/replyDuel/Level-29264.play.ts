import type { Play } from '../../../player/player.ts';
import type scene from './Level-29264.scene.ts';

type Level = Play<typeof scene>;

/** Once he gets carried away. */
export const win: Level = async player => {
  for (let step = 1; step <= 8; step++) await player.tap(step === 4 ? 'c2' : 'c1');
};

/** Two deep thoughts are too many. */
export const lose: Level = async player => {
  await player.tap('c2');
  await player.tap('c3');
};
