/*
 * Plays the level to a win, swiping the wardrobe aside before calling findAll.
 */
import type { Play } from '../../../player/player.ts';
import { findAll } from './findTargets.play.ts';
import type scene from './Level-26933.scene.ts';

export const win: Play<typeof scene> = async player => {
  await player.swipe('museumCover', 'left');
  await findAll(player);
};
