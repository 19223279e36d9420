/*
 * Wins by swiping the curtain aside, after seven good replies or at once, and loses on the third
 * bad reply.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-25866.scene.ts';
import { say } from './replies.play.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await say(player, '+++++++');
  await player.swipe('chuanglian', 'right');
};
/** The shadow is reason enough not to wait. */
export const winAtOnce: Level = player => player.swipe('chuanglian', 'right');
export const lose: Level = player => say(player, '+-++-++-');
