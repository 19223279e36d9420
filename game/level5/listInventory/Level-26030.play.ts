import type { Play } from '../../../player/player.ts';
import type scene from './Level-26030.scene.ts';

type Level = Play<typeof scene>;

const assemble: Level = async player => {
  await player.drag('chassis', 'car');
  await player.drag('wheels', 'car'); // without brakes
  for (const part of ['brake', 'wheels', 'engine', 'oil', 'battery', 'guard', 'shell'] as const)
    await player.drag(part, 'car');
  await player.tap('clickCar');
};

export const win: Level = async player => {
  await assemble(player);
  for (const part of ['dashboard', 'pedals', 'belt', 'wheel', 'ai', 'key'] as const) await player.drag(part, 'car');
};

/** They drive off without a steering wheel. */
export const lose: Level = async player => {
  await assemble(player);
  await player.drag('key', 'car');
};
