import type { Play } from '../../../player/player.ts';
import type scene from './Level-29602.scene.ts';

type Level = Play<typeof scene>;

const knead: Level = async player => {
  for (const thing of ['basin', 'flour', 'sugar', 'yeast', 'water', 'oil', 'sticks', 'hand', 'film'] as const)
    await player.drag(thing, 'table');
};

export const win: Level = async player => {
  await knead(player);
  for (const thing of ['pin', 'plate', 'fork', 'sauce', 'cheese', 'ham', 'mushroom', 'tomato'] as const)
    await player.drag(thing, 'pie');
  await player.drag('block', 'grater');
  await player.drag('shreds', 'pie');
  await player.swipe('pizza', 'up');
};

/** A ball of dough is thrown into the air. */
export const lose: Level = async player => {
  await knead(player);
  await player.swipe('pizza', 'up');
};
