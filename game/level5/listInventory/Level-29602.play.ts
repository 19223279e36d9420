import type { Play } from '../../../player/player.ts';
import type scene from './Level-29602.scene.ts';

export const win: Play<typeof scene> = async player => {
  for (const thing of ['basin', 'flour', 'sugar', 'yeast', 'water', 'oil', 'sticks', 'hand', 'film'] as const)
    await player.drag(thing, 'table');
  for (const thing of ['pin', 'plate', 'fork', 'sauce', 'cheese', 'ham', 'mushroom', 'tomato'] as const)
    await player.drag(thing, 'pie');
  await player.drag('block', 'grater');
  await player.drag('shreds', 'pie');
  await player.swipe('pizza', 'up');
};
