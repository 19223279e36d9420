/*
 * Plays the level to a win: nine drags in id order, then the tenth after its card has come into
 * sight.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-24462.scene.ts';

export const win: Play<typeof scene> = async player => {
  for (const id of [1, 2, 3, 4, 5, 6, 7, 8, 9] as const) {
    await player.drag(`item${id}`, `slot${id}`);
    await player.wait(0.5);
  }
  await player.until(() => player.sees('item10'), 'nobody suspects the bricklayer');
  await player.drag('item10', 'slot10');
};
