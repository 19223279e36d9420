import type { Play } from '../../../player/player.ts';
import type scene from './Level-31310.scene.ts';

export const win: Play<typeof scene> = async player => {
  await player.swipe('plug', 'down');
  for (let i = 0; i < 3; i++) await player.tap('screws');
  await player.swipe('frontGuard', 'down');
  await player.swipe('dirtyBlades', 'down');
  for (const tool of ['softener', 'brush', 'cleaner', 'brush', 'gun', 'wool', 'pad', 'gun', 'duster'] as const)
    await player.drag(tool, 'fan');
  await player.drag('dry', 'water');
  await player.drag('wet', 'fan');
  await player.tap('cleanBlades');
  await player.tap('cleanGuard');
  await player.swipe('plug2', 'up');
};
