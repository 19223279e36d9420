/*
 * Wins the group photo by mending each of the twelve faults once, brother by brother; p1_eyes and
 * p3_hand accept one swipe direction only, the other swiped faults accept any.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-26489.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.swipe('p1_eyes', 'up');
  await player.swipe('p1_hand', 'down');
  await player.tap('p1_shoe');
  await player.swipe('p1_tag', 'left');
  await player.hold('p2_foot');
  await player.swipe('p2_hair', 'left');
  await player.tap('p2_mouth');
  await player.swipe('p2_phone', 'down');
  await player.tap('p3_kiss');
  await player.swipe('p3_hand', 'down');
  await player.hold('p3_head');
  await player.tap('p3_bag');
};
