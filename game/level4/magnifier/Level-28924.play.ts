import type scene from './Level-28924.scene.ts';
import { type Check, finalPlay, look } from './underGlass.play.ts';

const checks: readonly Check[] = [
  [1, 111, 112, '113:up'],
  [1, '211>lan', 212, 213],
  [0, '311:right', 312],
  [1, 411, 412, '413>lan'],
  [0, 511, '512:down', 513],
];

export const win = finalPlay<typeof scene>(checks);

/** The baby is kept, though nobody knows yet that it is a melon. */
export const lose = finalPlay<typeof scene>(checks, {
  2: async player => {
    await player.drag('spot211', 'lan');
    await player.tap('choose2');
  },
});

/** Everything is found, but a diary was read as well. */
export const losePrying = finalPlay<typeof scene>(checks, {
  1: async (player, asMeant) => {
    await look(player, 'area114');
    await asMeant();
  },
});

/** The visitor who is only sad has to leave his paper at the door. */
export const loseWrongButton = finalPlay<typeof scene>(checks, {
  3: async player => {
    await player.swipe('spot311', 'right');
    await look(player, 'area312');
    await player.tap('choose2');
  },
});
