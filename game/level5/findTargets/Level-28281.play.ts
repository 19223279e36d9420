/*
 * Runs the shared search, then swipes the covering hand left and taps the shoe.
 */
import type { Play } from '../../../player/player.ts';
import { findAll } from './findTargets.play.ts';
import type scene from './Level-28281.scene.ts';

export const win: Play<typeof scene> = async player => {
  await findAll(player);
  await player.swipe('shoeCover', 'left');
  await player.tap('shoe');
};
