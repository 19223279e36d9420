/*
 * Puts the photo right with one gesture for each of the twelve faults, plus one that comes too
 * early. The gestures must match the `swipe` and `hold` set in the scene.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-26987.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  // Too early on purpose: p1_body comes after p1_hand, so the same hold is repeated once the
  // coffee is gone.
  await player.hold('p1_body');
  await player.swipe('p1_hand', 'left');
  await player.hold('p1_body');
  await player.swipe('p2_hand', 'up');
  await player.tap('p2_face');
  await player.tap('p1_shoe');
  await player.swipe('p2_dress', 'right');
  // The scarf goes before the dust although it is listed after it, as neither fault waits for the
  // other.
  await player.swipe('p3_shoulder', 'up');
  await player.swipe('p3_dress', 'down');
  await player.hold('p3_hand');
  await player.swipe('p4_eyes', 'right');
  await player.swipe('p4_necklace', 'right');
  await player.swipe('p3_bracelet', 'left');
};
