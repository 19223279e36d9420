import type { Play } from '../../../player/player.ts';
import type scene from './Level-29042.scene.ts';

type Level = Play<typeof scene>;

const first: Level = async player => {
  for (const card of ['huanggua', 'faquan', 'maojin', 'yinxing', 'qiuxie'] as const) await player.tap(card);
};
const finish: Level = async player => {
  await player.drag('danche', 'dianzi');
  await player.tap('duanlian');
  await player.tap('lanqiu');
};

export const win: Level = async player => {
  await first(player);
  await player.drag('yaling', 'dianzi');
  await finish(player);
};

/** Two of the three exercises are not enough. */
export const lose: Level = async player => {
  await first(player);
  await player.drag('yaling', 'dianzi');
  await player.tap('dianzi');
  await player.tap('jianzi');
  await player.revive();
  await finish(player);
};
