import type { Play } from '../../../player/player.ts';
import type scene from './Level-26120.scene.ts';
import { fallFor } from './makeover.play.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (const gift of [1, 2, 3, 4, 5, 6, 7] as const) await player.drag(`drag${gift}`, 'targetNode2');
  for (const gift of [8, 9, 10] as const) await player.drag(`drag${gift}`, 'targetNode3');
};

/** On a skateboard nobody catches him. */
export const lose: Level = async player => {
  await fallFor(player, 'targetNode2', 'huaban');
  await win(player);
};
