import type { Play } from '../../../player/player.ts';
import type scene from './Level-26374.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('candle', 'nv'); // too early
  for (const card of ['wushi', 'kedao', 'shaozi', 'doupeng'] as const) await player.tap(card);
  await player.drag('candle', 'nv');
};

/** Dressed as a dish. */
export const lose: Level = async player => {
  for (const card of ['xiangcai', 'hongzao', 'nuomi', 'shaguo', 'fengmi'] as const) await player.tap(card);
};
