/*
 * Answers seven questions in words and the last with a double tap. Two misses still win; with
 * three the run goes on to the same tap and loses.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-29748.scene.ts';
import { say } from './replies.play.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await say(player, '++-++=+');
  await player.doubleTap('nv_box');
};
/** Three things are known, and told to everybody. */
export const lose: Level = async player => {
  await say(player, '-+=+-++');
  await player.doubleTap('nv_box');
};
