import type { Play } from '../../../player/player.ts';
import type scene from './Level-30445.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (let step = 1; step <= 3; step++) await player.tap('c1');
  await player.hold('daizi_box');
};

/** After three wrong words no fourth one helps. */
export const lose: Level = async player => {
  for (let step = 1; step <= 3; step++) await player.tap('c2');
  await player.tap('c1');
};
