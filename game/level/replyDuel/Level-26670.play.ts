/*
 * Plays the scene to a win, with eight right replies, the curtain and the photo, and to a loss at
 * the third question and at the ninth.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-26670.scene.ts';
import { say } from './replies.play.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await say(player, '++++++++');
  await player.swipe('chuanglian', 'left');
  await player.drag('xiangkuang', 'nv');
};
export const lose: Level = player => say(player, '++-');
/** He has said everything but that. */
export const loseAtTheCurtain: Level = player => say(player, '+++++++++');
