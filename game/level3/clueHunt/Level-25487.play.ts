import type { Play } from '../../../player/player.ts';
import type scene from './Level-25487.scene.ts';

export const win: Play<typeof scene> = async player => {
  for (const clue of ['parcels', 'label', 'sauce', 'alarm', 'cape', 'garlic', 'banner'] as const)
    await player.tap(clue);
  await player.until(() => player.sees('zhizhen'), 'the hand cannot be moved');
  await player.swipe('zhizhen', 'up');
  await player.until(() => player.sees('cart'), 'it does not strike');
  for (const clue of ['cart', 'coupon', 'light'] as const) await player.tap(clue);
};
