import type { Play } from '../../../player/player.ts';
import type scene from './Level-26373.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (const card of ['yezi', 'feizao', 'jiaodai', 'chuangdan'] as const) await player.tap(card);
  await player.swipe('flour_box', 'right');
  await player.drag('flour', 'nv');
};

/** Wrong twice, and back to the first of both. */
export const lose: Level = async player => {
  for (const card of ['yezi', 'liulian', 'jiaodai', 'chuangdan', 'gali'] as const) await player.tap(card);
};
