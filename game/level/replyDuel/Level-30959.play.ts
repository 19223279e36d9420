import type { Play } from '../../../player/player.ts';
import type scene from './Level-30959.scene.ts';

type Level = Play<typeof scene>;

/** Five good answers and a silly one, and a god who has had enough. */
export const win: Level = async player => {
  for (let step = 1; step <= 6; step++) await player.tap(step === 2 ? 'c2' : 'c1');
  await player.doubleTap('box7');
};

/** This one he had better leave to the god. */
export const lose: Level = async player => {
  for (let step = 1; step <= 7; step++) await player.tap('c1');
};
