import type { Play } from '../../../player/player.ts';
import type scene from './Level-26528.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.tap('p1_face');
  await player.tap('p1_dd');
  await player.swipe('p1_hair', 'up');
  await player.hold('p2_mouth');
  await player.swipe('p2_eyes', 'right');
  await player.tap('p2_dz');
  await player.swipe('p2_brow', 'left');
  await player.swipe('p2_hand', 'down');
  await player.swipe('p3_hair', 'up');
  await player.hold('p3_face');
  await player.swipe('p3_teeth', 'right');
  await player.swipe('p3_shoe', 'down');
};
