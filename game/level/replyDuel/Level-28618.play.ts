/*
 * Plays the mirror level once without a mistake, and once with a wrong third answer, a revival and
 * a finish.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-28618.scene.ts';
import { say } from './replies.play.ts';

type Level = Play<typeof scene>;

export const win: Level = player => say(player, '++++++');
/** She comes to the mirror once more. */
export const lose: Level = async player => {
  await say(player, '++-');
  await player.revive();
  // Four are enough: two steps were done, and the revival resumes at the third of six.
  await say(player, '++++');
};
