/*
 * Plays one win, seven good replies and then the clock dragged onto the boy, and two losses, by a
 * bad reply and by words alone.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-26874.scene.ts';
import { say } from './replies.play.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await say(player, '+++++++');
  await player.drag('zhong', 'nan');
};
export const lose: Level = player => say(player, '++++-');
/** Against the clock no word helps. */
export const loseAgainstTheClock: Level = player => say(player, '++++++++');
