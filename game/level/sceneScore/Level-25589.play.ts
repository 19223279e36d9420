/*
 * Wins the level by correcting the twelve faults person by person, from p1 to p3, each with the
 * gesture its entry in the scene asks for: a tap, a hold or a swipe.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-25589.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.tap('p1_finger');
  await player.hold('p1_dz');
  await player.swipe('p1_cloth', 'up');
  await player.swipe('p1_foot', 'down');
  await player.swipe('p2_cap', 'left');
  await player.swipe('p2_eyes', 'right');
  await player.tap('p2_yaodai');
  await player.swipe('p2_shoe', 'up');
  await player.swipe('p3_hair', 'up');
  await player.swipe('p3_yiling', 'up');
  await player.swipe('p3_stick', 'left');
  await player.swipe('p3_foot', 'right');
};
