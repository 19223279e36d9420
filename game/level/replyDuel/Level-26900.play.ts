import type { Play } from '../../../player/player.ts';
import type scene from './Level-26900.scene.ts';

type Level = Play<typeof scene>;

/** Always the fault of somebody else, and then she lets go. */
export const win: Level = async player => {
  for (let step = 1; step <= 6; step++) await player.tap('c1');
  await player.swipe('zhongjian_shou', 'down');
};

/** She takes sides. */
export const lose: Level = async player => {
  await player.tap('c1');
  await player.tap('c2');
};
/** She holds them apart for the rest of the day. */
export const loseAtLast: Level = async player => {
  for (let step = 1; step <= 6; step++) await player.tap('c1');
  await player.tap('c2');
};
