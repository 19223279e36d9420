import type { Play } from '../../../player/player.ts';
import type scene from './Level-27853.scene.ts';

export const win: Play<typeof scene> = async player => {
  for (const tool of ['scissors', 'sponge', 'shower', 'tweezers', 'foam', 'shaver', 'balm', 'strip'] as const)
    await player.drag(tool, 'wild');
  for (const tool of ['mask', 'powder', 'glasses', 'comb', 'suit'] as const) await player.drag(tool, 'wild');
};
