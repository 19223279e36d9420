import type { Play } from '../../../player/player.ts';
import type scene from './Level-26975.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (const tool of ['comb', 'tweezers', 'dryer', 'sticks', 'foil'] as const) await player.drag(tool, 'ear');
};

/** It is told that it isn't needed any more, and once is a joke. */
export const lose: Level = async player => {
  for (let i = 0; i < 2; i++) await player.drag('aerial', 'telly');
  await player.revive();
  await win(player);
};
