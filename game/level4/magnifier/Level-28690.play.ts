import type scene from './Level-28690.scene.ts';
import { type Check, finalPlay, look } from './underGlass.play.ts';

const checks: readonly Check[] = [
  [0, 111, 112, '113:right', 114],
  [0, 211, 212],
  [0, '311>lan', 312, 313],
  [0, 411, 412],
  [0, 511, 512],
];

export const win = finalPlay<typeof scene>(checks);

/** Off they go, with all the bacon still in the fridge. */
export const lose = finalPlay<typeof scene>(checks, { 1: player => player.tap('choose1') });

/** A diary is no food. */
export const losePrying = finalPlay<typeof scene>(checks, {
  2: async (player, asMeant) => {
    await look(player, 'area213');
    await asMeant();
  },
});
