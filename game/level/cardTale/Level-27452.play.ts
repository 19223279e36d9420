import type { Play } from '../../../player/player.ts';
import type scene from './Level-27452.scene.ts';

type Level = Play<typeof scene>;

const call: Level = async player => {
  await player.swipe('kou', 'up');
  await player.tap('dianhua');
};

export const win: Level = async player => {
  for (const card of ['qiuku', 'mifan', 'taideng', 'fajia', 'laohu', 'beizi'] as const) await player.tap(card);
  await call(player);
};

/** A lid is for pots. */
export const lose: Level = async player => {
  for (const card of ['qiuku', 'mifan', 'taideng', 'fajia', 'laohu', 'guogai'] as const) await player.tap(card);
};
