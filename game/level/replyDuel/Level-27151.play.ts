import type { Play } from '../../../player/player.ts';
import type scene from './Level-27151.scene.ts';

type Level = Play<typeof scene>;

/** Eight numbers read aloud, and then she asks him. */
export const win: Level = async player => {
  for (let step = 1; step <= 8; step++) await player.tap('c1');
  await player.doubleTap('qipao_box');
};

/** The friend finds out at once. */
export const lose: Level = async player => {
  await player.tap('c1');
  await player.tap('c2');
};
