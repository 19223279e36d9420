import type { Play } from '../../../player/player.ts';
import type scene from './Level-27526.scene.ts';

type Level = Play<typeof scene>;

const CARDS = ['wazi', 'chuifeng', 'huatong', 'haoma', 'naozhong', 'baomi', 'xiangshui'] as const;
const call: Level = async player => {
  await player.swipe('bao', 'up');
  await player.tap('dianhua');
};

export const win: Level = async player => {
  for (const card of CARDS) await player.tap(card);
  await call(player);
};

/** He takes the cup that he deserves. */
export const lose: Level = async player => {
  for (const card of [...CARDS, 'jiangbei'] as const) await player.tap(card);
};
