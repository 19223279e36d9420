/*
 * Praises the queue away as far as the door, once without a mistake and twice after a loss that
 * repeats the same step.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-31576.scene.ts';
import { say } from './replies.play.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await say(player, '++++++');
  await player.swipe('kouzhao', 'down');
  await player.tap('menpai');
};
/** The same one asks again. */
export const lose: Level = async player => {
  await say(player, '++-');
  await player.revive();
  // Step 3 was lost and comes again, so four answers lead to the mask at step 7.
  await say(player, '++++');
  await player.swipe('kouzhao', 'down');
  await player.tap('menpai');
};
/** He can't be praised through a mask. */
export const loseAtTheMask: Level = async player => {
  await say(player, '+++++++');
  await player.revive();
  await player.swipe('kouzhao', 'down');
  await player.tap('menpai');
};
