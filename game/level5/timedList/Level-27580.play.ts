import type { Play } from '../../../player/player.ts';
import type scene from './Level-27580.scene.ts';

type Level = Play<typeof scene>;

/** Two herbs are mixed up at first, and come back. */
export const win: Level = async player => {
  await player.drag('item1', 'place2');
  await player.drag('item2', 'place1');
  for (const id of [3, 4, 5, 6] as const) await player.drag(`item${id}`, `place${id}`);
  await player.tap('send');
  await player.wait(1);
  for (const id of [1, 2] as const) await player.drag(`item${id}`, `place${id}`);
  await player.tap('send');
};
