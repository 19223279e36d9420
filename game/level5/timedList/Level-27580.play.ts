/*
 * Two ways through the pharmacy: both begin with herb 2 in place1 and fill the rest, but win puts
 * herb 1 there before it presses send, and lose doesn't.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-27580.scene.ts';

type Level = Play<typeof scene>;

const REST = [2, 3, 4, 5, 6] as const;

/** A wrong herb gives way to the right one. */
export const win: Level = async player => {
  await player.drag('item2', 'place1');
  for (const id of REST) await player.drag(`item${id}`, `place${id}`);
  await player.drag('item1', 'place1');
  await player.tap('send');
};

export const lose: Level = async player => {
  await player.drag('item2', 'place1');
  for (const id of REST) await player.drag(`item${id}`, `place${id}`);
  await player.tap('send');
};
