/*
 * Plays the level to a win, and to a loss that is revived and then won.
 */
import { runs, walls } from './run.play.ts';

const run = runs(walls(7, 'open'));
export const win = run;
/** The second wall gives him petrol. */
export const lose = async (player: Parameters<typeof run>[0]) => {
  await runs(['item1', 'item2', 'item1', 'item1', 'item1', 'item1', 'open'])(player);
  await player.revive();
  // From wall 2 on, six of the seven are left.
  await runs(walls(6, 'open'))(player);
};
