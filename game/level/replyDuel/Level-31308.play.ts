/*
 * Plays the queue to its end by the ball or by words alone, and loses once at the third wrong
 * reply, resuming on that fifth step.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-31308.scene.ts';
import { say } from './replies.play.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await say(player, '++-+++');
  await player.hold('bao');
  await player.drag('qiu', 'boli');
};
export const winByWords: Level = player => say(player, '+++++++');
export const lose: Level = async player => {
  await say(player, '+--+=');
  await player.revive();
  await say(player, '+++');
};
