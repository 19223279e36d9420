import type { Play } from '../../../player/player.ts';
import type scene from './Level-26754.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.swipe('rubbish', 'up', 160);
  await player.drag('hero_toy', 'zhan_a');
  for (const card of ['tui', 'shou', 'naodai', 'jiafa'] as const) await player.tap(card);
  await player.drag('model', 'zhan_a');
};

/** From one box into another. */
export const lose: Level = async player => {
  await player.swipe('rubbish', 'up', 160);
  await player.drag('hero_toy', 'zhan_a');
  for (const card of ['tui', 'shou', 'naodai', 'jiafa', 'zhixiang'] as const) await player.tap(card);
};
