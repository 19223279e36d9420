/*
 * Answers the six questions in order. The losing run errs at the fifth, revives, and picks up
 * again from that question.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-27878.scene.ts';

type Level = Play<typeof scene>;

const WAY = ['goujia', 'jingyu', 'jingzi', 'bisai', 'yinxiang', 'waimai'] as const;

export const win: Level = async player => {
  for (const card of WAY) await player.tap(card);
};

/** Hot water freezes as well. */
export const lose: Level = async player => {
  for (const card of WAY.slice(0, 4)) await player.tap(card);
  await player.tap('re');
  // The wrong card need not end the game at once, so the run goes on to the last question.
  if (!player.isOver) await player.tap('waimai');
  await player.revive();
  for (const card of WAY.slice(4)) await player.tap(card);
};
