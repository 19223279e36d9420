/*
 * Plays this level to its end in two ways, won with two wrong answers and lost at the third, and
 * both finish by fetching the telephone.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-31510.scene.ts';
import { say } from './replies.play.ts';

type Level = Play<typeof scene>;

const look: Level = async player => {
  await player.swipe('zhentou', 'up');
  await player.drag('shouji', 'shen');
};
export const win: Level = async player => {
  await say(player, '+-+=++');
  await look(player);
};
/** One half is up already. */
export const lose: Level = async player => {
  await say(player, '-+=+-');
  await player.revive();
  await say(player, '++');
  await look(player);
};
