/*
 * Plays the level to its win, and to a defeat with a revive after it. Both runs first open the
 * five hidden exits, so that all the people can then go in order.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-29904.scene.ts';

type Level = Play<typeof scene>;
const PEOPLE = [1, 2, 3, 4, 5, 6, 7, 8] as const;

const open: Level = async player => {
  await player.swipe('action1', 'up');
  await player.drag('key', 'che');
  await player.swipe('action2', 'up');
  await player.doubleTap('action4');
  await player.drag('shoes', 'r6');
  // This brings out the ring, so it has to come before quan1 is dragged.
  await player.doubleTap('action3');
  await player.drag('quan1', 'water');
};

export const win: Level = async player => {
  await open(player);
  for (const id of PEOPLE) await player.drag(`r${id}`, `c${id}`);
};

/** The first and the third are caught, and only they try again. */
export const lose: Level = async player => {
  await open(player);
  // Person 1 goes to c5 and person 3 to c8, the other six to their own exits.
  for (const id of PEOPLE) await player.drag(`r${id}`, `c${id === 1 ? 5 : id === 3 ? 8 : id}`);
  await player.revive();
  await player.drag('r1', 'c1');
  await player.drag('r3', 'c3');
};
