import type { Play } from '../../../player/player.ts';
import type scene from './Level-31553.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.swipe('plug', 'down');
  await player.tap('shutDoor');
  for (const find of ['rice', 'mooncake', 'fish', 'wine', 'bronze', 'egg', 'mammoth'] as const)
    await player.drag(find, 'crate');
  for (const tool of ['salt', 'shovel', 'cleaner', 'sponge', 'rag', 'lemon'] as const) await player.drag(tool, 'inner');
  await player.swipe('plug2', 'up');
};

export const lose: Level = async player => {
  await player.swipe('plug', 'down');
  await player.tap('shutDoor');
  await player.drag('gun', 'inner');
};
