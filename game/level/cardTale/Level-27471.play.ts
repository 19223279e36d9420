import type { Play } from '../../../player/player.ts';
import type scene from './Level-27471.scene.ts';

type Level = Play<typeof scene>;

const tea: Level = async player => {
  await player.swipe('chouti', 'down');
  await player.drag('bei', 'guan');
};

export const win: Level = async player => {
  for (const card of ['yanhua', 'rili', 'xianren', 'laba', 'zhangdan', 'xiangqi'] as const) await player.tap(card);
  await tea(player);
};

/** No pig likes an apple in its mouth. */
export const lose: Level = async player => {
  for (const card of ['yanhua', 'pingguo'] as const) await player.tap(card);
};
