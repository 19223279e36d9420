import type { Play } from '../../../player/player.ts';
import type scene from './Level-26977.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (const tool of ['fish', 'towel', 'comb', 'clippers', 'file', 'cream'] as const) await player.drag(tool, 'cat');
  await player.drag('plaster', 'sofa');
  await player.drag('board', 'cat');
};

export const lose: Level = async player => {
  await player.drag('fish', 'cat');
  await player.drag('cucumber', 'cat');
};
