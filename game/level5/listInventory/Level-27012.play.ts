import type { Play } from '../../../player/player.ts';
import type scene from './Level-27012.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.tap('bag');
  await player.tap('peel');
  for (const tool of ['towel', 'swab', 'spray', 'bandage', 'tissue', 'drops', 'shampoo', 'brush'] as const)
    await player.drag(tool, 'dog');
  for (const tool of ['shower', 'dryer', 'scissors'] as const) await player.drag(tool, 'dog');
  await player.drag('milk', 'bowl');
  for (const tool of ['meal', 'sausage'] as const) await player.drag(tool, 'dog');
};

/** Disinfectant on a dog who lies under rubbish. */
export const lose: Level = async player => {
  await player.drag('swab', 'dog');
};
