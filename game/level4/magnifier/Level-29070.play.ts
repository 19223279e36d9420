import type scene from './Level-29070.scene.ts';
import { type Check, finalPlay, look } from './underGlass.play.ts';

const checks: readonly Check[] = [
  [1, 111, '112:down', 113],
  [0, 211, 212, '213:tang'],
  [1, 311, 312],
  [1, 411, 412, '413:up', 414],
  [1, 511, 512],
];

export const win = finalPlay<typeof scene>(checks);

/** The clown is sad, and nobody has asked him why. */
export const lose = finalPlay<typeof scene>(checks, { 2: player => player.tap('choose1') });

/** Reading the guard's diary makes him laugh. */
export const losePrying = finalPlay<typeof scene>(checks, {
  5: async (player, asMeant) => {
    await look(player, 'area513');
    await asMeant();
  },
});

export const loseWrongButton = finalPlay<typeof scene>(checks, { 3: async player => player.tap('choose1') });
