/*
 * Plays the level through: hammer first, a short wait, the sauce uncovered, then findAll for the
 * rest.
 */
import type { Play } from '../../../player/player.ts';
import { findAll } from './findTargets.play.ts';
import type scene from './Level-26534.scene.ts';

export const win: Play<typeof scene> = async player => {
  await player.tap('hammer');
  await player.wait(0.5);
  await player.swipe('sauceCover', 'up');
  await findAll(player);
};
