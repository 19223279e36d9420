/*
 * Plays the quarrel to two wins and a loss: six marks answer the first six steps, and holding the
 * bag settles the seventh.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-30445.scene.ts';
import { say } from './replies.play.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await say(player, '+-+=++');
  await player.hold('daizi', 1.3);
};
/** A thing that moves by itself ends every quarrel. */
export const winAfterAll: Level = async player => {
  await say(player, '-=+-++');
  await player.hold('daizi', 1.3);
};
export const lose: Level = player => say(player, '-=++++-');
