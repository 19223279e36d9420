import type { Play } from '../../../player/player.ts';
import type scene from './Level-30667.scene.ts';

export const win: Play<typeof scene> = async player => {
  for (const tool of ['beater', 'magnet', 'can', 'powder', 'brush', 'bucket', 'mop'] as const)
    await player.drag(tool, 'carpet');
  for (const tool of ['softener', 'towel', 'dryer', 'comb', 'scissors', 'bow'] as const)
    await player.drag(tool, 'carpet');
};
