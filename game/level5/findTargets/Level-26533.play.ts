/*
 * Plays the level through: uncovers the child first, lets findAll work, then uncovers and taps the
 * artist.
 */
import type { Play } from '../../../player/player.ts';
import { findAll } from './findTargets.play.ts';
import type scene from './Level-26533.scene.ts';

export const win: Play<typeof scene> = async player => {
  await player.drag('childCover', [-310, -400]);
  await findAll(player);
  await player.drag('artistCover', [110, -390]);
  await player.tap('artist');
};
