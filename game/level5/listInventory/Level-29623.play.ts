import type { Play } from '../../../player/player.ts';
import type scene from './Level-29623.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('torch', 'fire');
  await player.drag('broom', 'before_2');
  await player.drag('mat', 'floor');
  await player.drag('quilt', 'girl');
  await player.drag('grass', 'mouth');
  await player.drag('plank', 'mouth');
  await player.drag('socks', 'girl');
  for (const food of ['bucket', 'mushroom', 'meat'] as const) await player.drag(food, 'pot');
  await player.drag('jar', 'spider');
  await player.drag('ladle', 'pot');
};

/** It rains in the cave. The soup tells in the end. */
export const lose: Level = async player => {
  await player.drag('torch', 'ceiling');
  await win(player);
};

/** Soup without meat. */
export const loseEarly: Level = async player => {
  await player.drag('ladle', 'pot');
};
