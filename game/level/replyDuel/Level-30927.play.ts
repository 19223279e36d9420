/*
 * Plays the chat to one win and two losses, with a sign for each of the first six replies and then
 * taps for step 7. `dingwei` comes first there, as it uncovers the map with `kaimen` and
 * `shuijiao`.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-30927.scene.ts';
import { say } from './replies.play.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await say(player, '+-++++');
  await player.tap('dingwei');
  await player.tap('kaimen');
};
/** After three wrong words nothing helps any more. */
export const lose: Level = async player => {
  await say(player, '-=+-++');
  await player.tap('dingwei');
  await player.tap('kaimen');
  await player.revive();
  // The third wrong word fell in step 4, so reviving leads back there, and three good ones finish
  // steps 4 to 6.
  await say(player, '+++');
  await player.tap('dingwei');
  await player.tap('kaimen');
};
/** She is at the door, and nobody opens. */
export const loseInBed: Level = async player => {
  await say(player, '++++++');
  await player.tap('dingwei');
  await player.tap('shuijiao');
  await player.revive();
  await player.tap('dingwei');
  await player.tap('kaimen');
};
