import type { Play } from '../../../player/player.ts';
import type scene from './Level-26977.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('clippers', 'cat'); // it has its eye on somebody
  for (const tool of ['fish', 'towel', 'comb', 'clippers', 'file', 'cream'] as const) await player.drag(tool, 'cat');
  await player.drag('plaster', 'sofa');
  await player.drag('board', 'cat');
};

export const lose: Level = async player => {
  await player.drag('fish', 'cat');
  for (let i = 0; i < 2; i++) await player.drag('cucumber', 'cat');
  await player.revive();
  for (const tool of ['towel', 'comb', 'clippers', 'file', 'cream'] as const) await player.drag(tool, 'cat');
  await player.drag('plaster', 'sofa');
  await player.drag('board', 'cat');
};
