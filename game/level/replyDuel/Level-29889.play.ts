/*
 * Plays the level from outside, once to a win and twice to a loss; seven right replies must come
 * before the three gestures that solve the last step.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-29889.scene.ts';
import { say } from './replies.play.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await say(player, '+++++++');
  await player.swipe('chuang', 'left');
  await player.tap('dayi');
  await player.drag('juan30', 'wa');
};
export const lose: Level = player => say(player, '++-');
/** Mother has heard all excuses. */
export const loseAtHome: Level = player => say(player, '++++++++');
