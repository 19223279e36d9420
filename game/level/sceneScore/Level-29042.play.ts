import type { Play } from '../../../player/player.ts';
import type scene from './Level-29042.scene.ts';

type Level = Play<typeof scene>;

const dazzle: Level = async player => {
  await player.drag('erhuan', 'xianglian');
  await player.tap('quantao');
  await player.tap('feiwen');
};

export const win: Level = async player => {
  for (const card of ['maojin', 'faquan', 'yinxing', 'qiuxie', 'qunzi'] as const) await player.tap(card);
  await dazzle(player);
};

/** Half of the jewels are not enough. */
export const lose: Level = async player => {
  for (const card of ['maojin', 'faquan', 'yinxing', 'qiuxie', 'qunzi'] as const) await player.tap(card);
  await player.tap('erhuan');
  await player.tap('suona');
  await player.revive();
  await dazzle(player);
};
