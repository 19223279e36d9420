/*
 * Plays level 26531 to its win: findAll first, then the man behind the crate.
 */
import type { Play } from '../../../player/player.ts';
import { findAll } from './findTargets.play.ts';
import type scene from './Level-26531.scene.ts';

export const win: Play<typeof scene> = async player => {
  await findAll(player);
  // The crate has to go to the right first, as the stowaway is hidden until then.
  await player.swipe('stowawayCover', 'right');
  await player.tap('stowaway');
};
