import type { Play } from '../../../player/player.ts';
import type scene from './Level-26120.scene.ts';

type Level = Play<typeof scene>;

const slowHim: Level = async player => {
  for (const gift of [1, 2, 3, 4, 5, 6, 7] as const) await player.drag(`drag${gift}`, 'targetNode2');
};
const helpHer: Level = async player => {
  for (const gift of [8, 9, 10] as const) await player.drag(`drag${gift}`, 'targetNode3');
};

export const win: Level = async player => {
  await helpHer(player);
  await slowHim(player);
};

/** On a skateboard nobody catches him. */
export const lose: Level = async player => {
  await player.drag('huaban', 'targetNode2');
  await win(player);
};

/** He has all seven, and she still runs in her high heels. */
export const loseInHeels = slowHim;
