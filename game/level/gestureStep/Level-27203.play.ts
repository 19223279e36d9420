/*
 * Plays the mirror level to both endings with the same long row of drags; a single move made
 * before it differs.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-27203.scene.ts';

type Level = Play<typeof scene>;

const makeUp: Level = async player => {
  // Comes first because item1 and item2 belong to steps 2 and 3, which both wait for this one.
  await player.drag('item14', 'item15');
  for (const thing of ['item0', 'item2', 'item3', 'item4', 'item10'] as const) await player.drag(thing, 'lian');
  for (const thing of ['item1', 'item5', 'item7', 'item9'] as const) await player.drag(thing, 'yanjing');
  await player.drag('item6', 'meimao');
  for (const thing of ['item8', 'item11'] as const) await player.drag(thing, 'zuiba');
  for (const thing of ['item12', 'item13'] as const) await player.drag(thing, 'shou');
};

export const win: Level = async player => {
  // No step takes item14 on shou, so this wrong drop does not stop the run from winning.
  await player.drag('item14', 'shou');
  await makeUp(player);
};

/** A dry patch is no serum. */
export const lose: Level = async player => {
  // This is step 21, the trap. It returns the piece, so makeUp can still use item15.
  await player.drag('item15', 'yanjing');
  await makeUp(player);
};
