/*
 * Plays the scene to a win, with seven right replies and then the paper from his pocket, and to a
 * loss at the fourth question and at the eighth.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-26535.scene.ts';
import { say } from './replies.play.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await say(player, '+++++++');
  await player.swipe('doukou', 'up');
  await player.doubleTap('dou');
};
export const lose: Level = player => say(player, '+++-');
/** Words don't help any more. */
export const loseAtThePocket: Level = player => say(player, '++++++++');
