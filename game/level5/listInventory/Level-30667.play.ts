import type { Play } from '../../../player/player.ts';
import type scene from './Level-30667.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (const tool of ['beater', 'magnet', 'can', 'powder', 'brush', 'bucket', 'mop'] as const)
    await player.drag(tool, 'carpet');
  for (const tool of ['softener', 'towel', 'dryer', 'comb', 'scissors', 'bow'] as const)
    await player.drag(tool, 'carpet');
};

/** Washing powder on a dry carpet. */
export const lose: Level = async player => {
  await player.drag('beater', 'carpet');
  await player.drag('powder', 'carpet');
};
