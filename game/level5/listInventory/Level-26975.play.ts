import type { Play } from '../../../player/player.ts';
import type scene from './Level-26975.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (const tool of ['comb', 'tweezers', 'dryer', 'sticks', 'foil'] as const) await player.drag(tool, 'ear');
};

/** It finds out that it isn't needed any more. */
export const lose: Level = async player => {
  await player.drag('aerial', 'telly');
};
