/*
 * Plays the make-over to both of its endings; in win the swipe has to come before the drag, since
 * opening the cupboard is what brings out the flour.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-26373.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (const card of ['chuifeng', 'feizao', 'jiaodai', 'tiaosheng'] as const) await player.tap(card);
  await player.swipe('flour_box', 'right');
  await player.drag('flour', 'nv');
};

/** He leaves in a hurry, and slips. */
export const lose: Level = async player => {
  for (const card of ['juanfa', 'xiangshui', 'hufa', 'yaling', 'huangshuang'] as const) await player.tap(card);
};
