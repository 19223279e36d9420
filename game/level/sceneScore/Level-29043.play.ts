import type { Play } from '../../../player/player.ts';
import type scene from './Level-29043.scene.ts';

type Level = Play<typeof scene>;

const shine: Level = async player => {
  await player.drag('qian', 'luntai');
  await player.tap('xindi');
  await player.drag('dengpao', 'dianchi');
  await player.tap('yedeng');
};

export const win: Level = async player => {
  for (const card of ['shuazi', 'sidai', 'jiaoshui', 'chaye'] as const) await player.tap(card);
  await shine(player);
};

/** A brick is no sole. */
export const lose: Level = async player => {
  for (const card of ['shuazi', 'sidai', 'jiaoshui', 'chaye', 'zhuantou', 'bianpao'] as const) await player.tap(card);
  await player.revive();
  await shine(player);
};
