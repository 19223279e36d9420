/*
 * Plays the level to a win, sowing and watering first, since four targets stay hidden until the
 * flower is there.
 */
import type { Play } from '../../../player/player.ts';
import { findAll } from './findTargets.play.ts';
import type scene from './Level-26932.scene.ts';

export const win: Play<typeof scene> = async player => {
  await player.swipe('door', 'right');
  await player.drag('seeds', 'pot');
  await player.drag('can', 'pot');
  // The pouring shows for one second before the guests are revealed.
  await player.wait(2);
  await findAll(player);
  await player.hold('mouseCover');
  await player.tap('mouseArea');
};
