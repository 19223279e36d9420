import type { Play } from '../../../player/player.ts';
import type scene from './Level-30885.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (const card of ['shitou', 'yigan', 'shengzi', 'hanbao', 'xiangji'] as const) await player.tap(card);
};

/** A banana skin under his feet. */
export const lose: Level = async player => {
  await player.tap('xiangjiao');
  await player.revive();
  await win(player);
};
