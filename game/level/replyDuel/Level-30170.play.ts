/*
 * Plays two wins that end with the telephone, one of them after three mistakes, and a loss by
 * words alone.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-30170.scene.ts';
import { say } from './replies.play.ts';

type Level = Play<typeof scene>;

const ringUp: Level = async player => {
  // The telephone lies behind the bag, so the bag is opened first.
  await player.swipe('bao', 'up');
  await player.drag('shouji', 'shen');
};
export const win: Level = async player => {
  await say(player, '+-+=++');
  await ringUp(player);
};
/** One call is stronger than three good words of his. */
export const winAfterAll: Level = async player => {
  await say(player, '-=+-++');
  await ringUp(player);
};
export const lose: Level = player => say(player, '-=++++-');
