import type { Play } from '../../../player/player.ts';
import type scene from './Level-27526.scene.ts';

type Level = Play<typeof scene>;

const CARDS = ['xigua', 'zhibei', 'dasuan', 'baozhi', 'shengzi', 'zipai', 'shoubiao'] as const;
const call: Level = async player => {
  await player.swipe('bao', 'up');
  await player.tap('dianhua');
};

export const win: Level = async player => {
  for (const card of CARDS) await player.tap(card);
  await call(player);
};

/** A torch finds nothing but mosquitoes. */
export const lose: Level = async player => {
  for (const card of [...CARDS, 'shoudian'] as const) await player.tap(card);
};
