import type { Play } from '../../../player/player.ts';
import type scene from './Level-29184.scene.ts';

export const win: Play<typeof scene> = async player => {
  for (const piece of ['towel', 'under', 'boots', 'pads', 'robe', 'sash', 'base', 'brows', 'rouge'] as const)
    await player.drag(piece, 'starArea');
  for (const piece of ['band', 'crown', 'beard', 'cape', 'flags', 'pearls', 'sword', 'fan', 'perfume'] as const)
    await player.drag(piece, 'starArea');
};
