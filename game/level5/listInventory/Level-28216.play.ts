import type { Play } from '../../../player/player.ts';
import type scene from './Level-28216.scene.ts';

export const win: Play<typeof scene> = async player => {
  for (const some of [
    'basin',
    'egg',
    'sugar',
    'soda',
    'honey',
    'oil',
    'beater',
    'flour',
    'spoon',
    'film',
    'knife',
  ] as const)
    await player.drag(some, 'board');
  for (const some of ['plate', 'beans', 'walnut', 'raisins', 'chestnut', 'peanut', 'rice', 'hand', 'stamp'] as const)
    await player.drag(some, 'board');
  for (const some of ['steamer', 'cherry', 'fan', 'ribbon'] as const) await player.drag(some, 'board');
};
