/*
 * Plays level 26327 to its win: findAll first, then the dragon, whose sweets are covered.
 */
import type { Play } from '../../../player/player.ts';
import { findAll } from './findTargets.play.ts';
import type scene from './Level-26327.scene.ts';

export const win: Play<typeof scene> = async player => {
  await findAll(player);
  // The cover asks for three taps, so with one fewer the sweets would still be hidden for the last
  // step.
  await player.tap('dragonCover');
  await player.tap('dragonCover');
  await player.tap('dragonCover');
  await player.tap('dragon');
};
