/*
 * Plays the level from outside: seven right replies and a double tap win, while a wrong fourth or
 * an eighth reply loses.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-29903.scene.ts';
import { say } from './replies.play.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await say(player, '+++++++');
  await player.doubleTap('chuang');
};
export const lose: Level = player => say(player, '+++-');
/** The door stays shut whatever is said. */
export const loseAtTheDoor: Level = player => say(player, '++++++++');
