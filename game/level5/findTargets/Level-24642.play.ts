/*
 * Plays the level to its end: findAll first, then the curtain swiped right, and last the singer,
 * who can't be tapped before it is gone.
 */
import type { Play } from '../../../player/player.ts';
import { findAll } from './findTargets.play.ts';
import type scene from './Level-24642.scene.ts';

export const win: Play<typeof scene> = async player => {
  await findAll(player);
  await player.swipe('divaCover', 'right');
  await player.tap('diva');
};
