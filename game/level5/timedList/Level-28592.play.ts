import type { Play } from '../../../player/player.ts';
import type scene from './Level-28592.scene.ts';

type Level = Play<typeof scene>;

const ASKED = ['dryer', 'melon', 'remote', 'clock', 'cat', 'book', 'pencil', 'kettle', 'shoe', 'glassesArea'] as const;

export const win: Level = async player => {
  for (const thing of ASKED) await player.tap(thing);
};

export const lose: Level = async player => {
  for (const thing of ['melon', 'remote', 'clock', 'cat', 'book'] as const) {
    await player.tap(thing);
    await player.wait(1);
  }
};
