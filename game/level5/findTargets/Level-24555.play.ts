/*
 * Runs findAll(), then swipes the curtain aside before tapping the boy with the noodles.
 */
import type { Play } from '../../../player/player.ts';
import { findAll } from './findTargets.play.ts';
import type scene from './Level-24555.scene.ts';

export const win: Play<typeof scene> = async player => {
  await findAll(player);
  await player.swipe('noodlesCover', 'right');
  await player.tap('noodles');
};
