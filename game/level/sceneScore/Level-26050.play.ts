import type { Play } from '../../../player/player.ts';
import type scene from './Level-26050.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (const card of ['huluobo', 'putao', 'yumi', 'tanghulu', 'heizhima', 'mogu', 'bingun'] as const)
    await player.tap(card);
};

/** Whatever is warm. */
export const lose: Level = async player => {
  for (const card of ['miantiao', 'yangcong', 'doufu', 'mianhuatang', 'baozi', 'lajiao', 'huoguo'] as const)
    await player.tap(card);
};
