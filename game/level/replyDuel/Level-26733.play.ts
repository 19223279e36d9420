/*
 * Plays the level three ways: a win by six marks, one for each question before the last, and then
 * both halves swiped outward, and two losses.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-26733.scene.ts';
import { say } from './replies.play.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await say(player, '++++++');
  await player.swipe('you_box', 'right');
  await player.swipe('zuo_box', 'left');
};
export const lose: Level = player => say(player, '++=');
/** Half of him is not enough. */
export const loseInHalves: Level = async player => {
  await say(player, '++++++');
  await player.swipe('zuo_box', 'left');
  await say(player, '+');
};
