import type scene from './Level-28652.scene.ts';
import { type Check, finalPlay, judgePlays, look } from './underGlass.play.ts';

const checks: readonly Check[] = [
  [0, 111, 112],
  [1, 211],
  [0, 311, 312],
  [1, 411],
  [1, 511, 512],
  [0, 611, 612],
  [1, 711, 712],
];

export const { lose } = judgePlays<typeof scene>(...checks);

/** When all others were right, the last one need not be judged. */
export const win = finalPlay<typeof scene>(checks, {
  7: async player => {
    await look(player, 'area711');
    await look(player, 'area712');
  },
});

/** The man with the drill looks loud, and the player hasn't seen his slippers. */
export const loseEarly = finalPlay<typeof scene>(checks, {
  3: async player => {
    await look(player, 'area311');
    await player.tap('choose1');
  },
});
