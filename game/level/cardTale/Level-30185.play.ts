/*
 * Two scripted playthroughs share seven cards, one for each step before the last: win then drags
 * the shoe, while lose taps a step-eight card instead.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-30185.scene.ts';

type Level = Play<typeof scene>;

const CARDS = ['fengshan', 'chui', 'xiwan', 'gangban', 'kouhong', 'xiangshui', 'jiazi'] as const;

export const win: Level = async player => {
  for (const card of CARDS) await player.tap(card);
  await player.drag('xie', 'action1');
};

/** He thanks her for the music. */
export const lose: Level = async player => {
  for (const card of [...CARDS, 'liusheng'] as const) await player.tap(card);
};
