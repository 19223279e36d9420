import type { Play } from '../../../player/player.ts';
import type scene from './Level-29484.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (const card of ['bianzi', 'qunku', 'yundong', 'caomao', 'mianbao'] as const) await player.tap(card);
};

/** Curls in the wind, and with a computer. */
export const lose: Level = async player => {
  for (const card of ['baozha', 'wanli', 'yundong', 'caomao', 'shubao'] as const) await player.tap(card);
  await player.revive();
  await win(player);
};
