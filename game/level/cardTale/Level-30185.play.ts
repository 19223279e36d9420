import type { Play } from '../../../player/player.ts';
import type scene from './Level-30185.scene.ts';

type Level = Play<typeof scene>;

const CARDS = ['fanhe', 'dierjian', 'zuoji', 'bandeng', 'jiandao', 'luosi', 'zhaopian'] as const;

export const win: Level = async player => {
  for (const card of CARDS) await player.tap(card);
  await player.drag('jiuxie', 'nv');
};

/** Two shirts for the price of one are one too many. */
export const lose: Level = async player => {
  for (const card of ['fanhe', 'liangjian'] as const) await player.tap(card);
};
