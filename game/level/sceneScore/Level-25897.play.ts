import type { Play } from '../../../player/player.ts';
import type scene from './Level-25897.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('bracelet', 'p3');
  await player.swipe('p1_eyes', 'left');
  await player.tap('p1_hand');
  await player.swipe('p1_cuff', 'up');
  await player.swipe('p2_hand', 'down');
  await player.drag('p2_dress', 'p2');
  await player.swipe('bag', 'up');
  await player.drag('sunscreen', 'p2');
  await player.swipe('p2_foot', 'right');
  await player.tap('graySky');
  await player.swipe('p3_hand', 'down');
  await player.swipe('p3_hair', 'up');
  await player.tap('p3_belly');
};
