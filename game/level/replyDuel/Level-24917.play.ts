import type { Play } from '../../../player/player.ts';
import type scene from './Level-24917.scene.ts';

type Level = Play<typeof scene>;

/** No beast can stand that. */
export const win: Level = async player => {
  for (let step = 1; step <= 8; step++) await player.tap(step === 4 ? 'c3' : 'c1');
};

/** It is polite, and hungry. */
export const lose: Level = async player => {
  for (let step = 1; step <= 8; step++) await player.tap(step % 2 ? 'c2' : 'c1');
};
