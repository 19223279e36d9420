import type { Play } from '../../../player/player.ts';
import type scene from './Level-26971.scene.ts';

export const win: Play<typeof scene> = async player => {
  for (const tool of ['screwdriver', 'tongs', 'kettle', 'soap', 'polisher', 'gun', 'squeegee'] as const)
    await player.drag(tool, 'carpet');
  for (const tool of ['soap', 'brush', 'gun', 'squeegee', 'comb', 'dryer'] as const) await player.drag(tool, 'carpet');
};
