import type { Play } from '../../../player/player.ts';
import type scene from './Level-26489.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.swipe('p3_hair', 'left');
  await player.tap('p3_mouth');
  await player.drag('p3_beard', 'ht');
  await player.tap('p2_face');
  await player.swipe('p2_hand', 'down');
  await player.hold('p2_foot');
  await player.swipe('p3_hand', 'right');
  await player.swipe('p1_hand', 'up');
  await player.swipe('p1_eyes', 'up');
  await player.tap('p1_shoe');
  await player.hold('p3_head');
  await player.swipe('p1_bear', 'right');
};
