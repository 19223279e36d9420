import type scene from './Level-29058.scene.ts';
import { type Check, finalPlay, look } from './underGlass.play.ts';

const checks: readonly Check[] = [
  [1, 111, 112, '113:left', 114],
  [0, 211, 212],
  [1, 311, 312, '313>before_lose', 314],
  [0, 411, 412],
  [1, 511, 512, '513:up'],
];

export const win = finalPlay<typeof scene>(checks);

/** Her belly is a pillow, and nobody has looked under her hat. */
export const lose = finalPlay<typeof scene>(checks, { 3: player => player.tap('choose2') });

export const losePrying = finalPlay<typeof scene>(checks, {
  4: async (player, asMeant) => {
    await look(player, 'area413');
    await asMeant();
  },
});

/** The old man has mended the tap, and has to put it back. */
export const loseWrongButton = finalPlay<typeof scene>(checks, {
  2: async player => {
    await look(player, 'area211');
    await look(player, 'area212');
    await player.tap('choose2');
  },
});
