import type { Play } from '../../../player/player.ts';
import type scene from './Level-29907.scene.ts';

type Level = Play<typeof scene>;

const wash: Level = async player => {
  await player.drag('shovel', 'hood');
  await player.drag('cleaner', 'can');
  for (const tool of ['spray', 'sponge'] as const) await player.drag(tool, 'hood');
  await player.tap('wiper');
  for (const tool of ['scraper', 'rag', 'wax', 'towel'] as const) await player.drag(tool, 'hood');
};

export const win: Level = async player => {
  await wash(player);
  for (const food of ['oil', 'batter', 'roller', 'egg', 'onion', 'flip', 'sauce', 'crisp', 'sausage'] as const)
    await player.drag(food, 'hood');
};

/** A sausage alone is no pancake. */
export const lose: Level = async player => {
  await wash(player);
  await player.drag('sausage', 'hood');
};
