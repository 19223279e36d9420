import type { Play } from '../../../player/player.ts';
import type scene from './Level-31310.scene.ts';

type Level = Play<typeof scene>;

const clean: Level = async player => {
  await player.swipe('plug', 'down');
  for (let i = 0; i < 3; i++) await player.tap('screws');
  await player.swipe('frontGuard', 'down');
  await player.swipe('dirtyBlades', 'down');
  for (const tool of ['softener', 'brush', 'cleaner', 'brush', 'gun', 'wool', 'pad', 'gun', 'duster'] as const)
    await player.drag(tool, 'fan');
  await player.drag('dry', 'water');
  await player.drag('wet', 'fan');
  await player.tap('cleanBlades');
};

export const win: Level = async player => {
  await clean(player);
  await player.tap('cleanGuard');
  await player.swipe('plug2', 'up');
};

/** The blades turn without a guard. */
export const lose: Level = async player => {
  await clean(player);
  await player.swipe('plug2', 'up');
  await player.revive();
  await player.tap('cleanGuard');
  await player.swipe('plug2', 'up');
};

/** He is hot, and fans the fan. */
export const loseTries: Level = async player => {
  for (let i = 0; i < 15; i++) await player.drag('handFan', 'fan');
  await player.revive();
  await win(player);
};
