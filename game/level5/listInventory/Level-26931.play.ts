import type { Play } from '../../../player/player.ts';
import type scene from './Level-26931.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (const tool of ['rag', 'clippers', 'oil', 'pusher'] as const) await player.drag(tool, 'hand');
  await player.drag('cotton', 'alcohol');
  for (const tool of ['swab', 'scissors', 'polisher', 'base', 'lamp', 'glue', 'tips'] as const)
    await player.drag(tool, 'hand');
  for (const tool of ['torch', 'clippers', 'file'] as const) await player.drag(tool, 'hand');
  await player.drag('cotton', 'alcohol');
  for (const tool of ['swab', 'paint', 'brush', 'top'] as const) await player.drag(tool, 'hand');
};

/** The dead skin is still hard. */
export const lose: Level = async player => {
  await player.drag('rag', 'hand');
  await player.drag('clippers', 'hand');
  await player.drag('pusher', 'hand');
};

/** The dust and the oil are one by now. */
export const loseByForgettingTheRag: Level = async player => {
  await player.drag('clippers', 'hand');
  await player.drag('oil', 'hand');
};
