/*
 * Plays the level to a win, holding the bear's cover before calling findAll for the rest.
 */
import type { Play } from '../../../player/player.ts';
import { findAll } from './findTargets.play.ts';
import type scene from './Level-26753.scene.ts';

export const win: Play<typeof scene> = async player => {
  await player.wait(3);
  await player.hold('bearCover');
  await findAll(player);
};
