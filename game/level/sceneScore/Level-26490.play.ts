import type { Play } from '../../../player/player.ts';
import type scene from './Level-26490.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('pen', 'san');
  await player.swipe('p1_hair', 'up');
  await player.swipe('p1_gun', 'down');
  await player.tap('p2_mouth');
  await player.swipe('p2_mao', 'right');
  await player.swipe('p3_eyes', 'left');
  await player.swipe('p3_gun', 'up');
  await player.swipe('p5_face', 'left');
  await player.swipe('p5_hand', 'up');
  await player.hold('p4_face');
  await player.hold('p4_foot');
  await player.tap('p4_hand');
  await player.drag('pen', 'san');
};
