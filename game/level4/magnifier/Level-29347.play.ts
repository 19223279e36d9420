import type scene from './Level-29347.scene.ts';
import { type Check, finalPlay, look } from './underGlass.play.ts';

const checks: readonly Check[] = [
  [0, 111, 112, 113],
  [0, 211, 212, 213],
  [0, 311, 312, 313],
  ['none', '414:down', '415:fu'],
];

export const win = finalPlay<typeof scene>(checks);
export const lose = finalPlay<typeof scene>(checks, {
  2: async player => {
    await look(player, 'area211');
    await player.tap('choose2');
  },
});
export const loseEarly = finalPlay<typeof scene>(checks, {
  3: async player => {
    await look(player, 'area311');
    await player.tap('choose1');
  },
});
/** Shut or open, she comes in. */
export const loseByButton = finalPlay<typeof scene>(checks, {
  4: async player => {
    await look(player, 'area411');
    await player.tap('choose1');
  },
});
