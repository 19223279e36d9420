/*
 * Plays the apple level to its win, the shared search first and the tablet last.
 */
import type { Play } from '../../../player/player.ts';
import { findAll } from './findTargets.play.ts';
import type scene from './Level-27029.scene.ts';

export const win: Play<typeof scene> = async player => {
  await findAll(player);
  // A hold is enough, without a tap after it: this cover is marked with finds, and its tip asks
  // for nothing more.
  await player.hold('bittenCover');
};
