import type { Play } from '../../../player/player.ts';
import type scene from './Level-27205.scene.ts';

type Level = Play<typeof scene>;

const clean: Level = async player => {
  await player.drag('shovel', 'plate');
  await player.drag('cleaner', 'can');
  for (const tool of ['spray', 'rag'] as const) await player.drag(tool, 'plate');
  await player.tap('switchBox');
  for (const tool of ['scraper', 'wool', 'vinegar', 'tissue'] as const) await player.drag(tool, 'plate');
};

export const win: Level = async player => {
  await clean(player);
  for (const food of ['butter', 'bread', 'meat', 'brick', 'cheese', 'greens', 'top'] as const)
    await player.drag(food, 'plate');
  await player.drag('burger', 'girl');
};

/** She gets a bun with nothing in it. */
export const lose: Level = async player => {
  await clean(player);
  await player.drag('bread', 'girl');
};
