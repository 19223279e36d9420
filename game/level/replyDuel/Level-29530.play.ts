import type { Play } from '../../../player/player.ts';
import type scene from './Level-29530.scene.ts';
import { say } from './replies.play.ts';

type Level = Play<typeof scene>;

/** All three into one. */
const lastWord: Level = async player => {
  await player.drag('c1', 'c2');
  await player.drag('c3', 'c2');
  await player.tap('c2');
};
export const win: Level = async player => {
  await say(player, '+-++++');
  await lastWord(player);
};
/** After three wrong words nothing helps any more. */
export const lose: Level = async player => {
  await say(player, '-=+-++');
  await lastWord(player);
};
/** A third of the last word is too little. */
export const loseTheLastWord: Level = player => say(player, '+++++++');
