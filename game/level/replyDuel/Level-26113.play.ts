import type { Play } from '../../../player/player.ts';
import type scene from './Level-26113.scene.ts';

type Level = Play<typeof scene>;

/** Seven questions, and one look under his jumper. */
export const win: Level = async player => {
  for (let step = 1; step <= 7; step++) await player.tap(step === 3 ? 'c2' : 'c1');
  await player.swipe('nan_box', 'up');
  await player.tap('shouji_box');
};

/** She believes whatever he says. */
export const lose: Level = async player => {
  for (let step = 1; step <= 8; step++) await player.tap(step % 2 ? 'c2' : 'c1');
};
