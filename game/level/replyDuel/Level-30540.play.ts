import type { Play } from '../../../player/player.ts';
import type scene from './Level-30540.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (let step = 1; step <= 4; step++) await player.tap('c1');
  await player.drag('huoji_box', 'shou');
};

/** After three wrong words no fourth one helps. */
export const lose: Level = async player => {
  for (let step = 1; step <= 3; step++) await player.tap('c2');
  for (let step = 4; step <= 5; step++) await player.tap('c1');
};
