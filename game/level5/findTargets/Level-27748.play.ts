/*
 * Holds the shutters first to reveal the family, finds the rest, then uncovers and taps the
 * balloonist.
 */
import type { Play } from '../../../player/player.ts';
import { findAll } from './findTargets.play.ts';
import type scene from './Level-27748.scene.ts';

export const win: Play<typeof scene> = async player => {
  await player.hold('shutters');
  await findAll(player);
  await player.swipe('pilotCover', 'right', 200);
  await player.tap('pilotArea');
};
