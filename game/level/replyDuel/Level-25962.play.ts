/*
 * Wins with six good jokes, or with five and a tap on the feather, and loses on the first bad one.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-25962.scene.ts';
import { say } from './replies.play.ts';

type Level = Play<typeof scene>;

export const win: Level = player => say(player, '++++++');
/** The feather spares him a question. */
export const winWithTheFeather: Level = async player => {
  await say(player, '++++');
  await player.tap('yumao');
  await say(player, '+');
};
export const lose: Level = player => say(player, '++-');
