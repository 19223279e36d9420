import type { Play } from '../../../player/player.ts';
import type scene from './Level-31771.scene.ts';

export const win: Play<typeof scene> = async player => {
  for (const tool of ['rice', 'kettle', 'hand'] as const) await player.drag(tool, 'riceBowl');
  for (const tool of ['greens', 'kettle', 'hand'] as const) await player.drag(tool, 'greenBowl');
  for (const tool of ['socks', 'kettle', 'towel'] as const) await player.drag(tool, 'feetBowl');
  for (const tool of ['broom', 'kettle', 'mop'] as const) await player.drag(tool, 'floor');
  for (const tool of ['seedling', 'kettle', 'sun', 'bucket'] as const) await player.drag(tool, 'pot');
};
