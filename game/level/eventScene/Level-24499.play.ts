import type { Play } from '../../../player/player.ts';
import type scene from './Level-24499.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.tap('p6_hand');
  await player.tap('p1_hand_left');
  await player.drag('shoe', 'p1_head');
  await player.swipe('p6_body_box', 'left');
  await player.tap('p1_hand_right');
  await player.swipe('p2_hand_right', 'left');
  await player.drag('shoe', 'p3_foot');
  await player.tap('p1_hand_left');
  await player.swipe('p1_head', 'down');
  await player.swipe('p3_leg', 'down');
  await player.drag('star', 'crotch');
  await player.drag('p5_black', 'p4_hand_right');
  await player.hold('p4_hand_right_black_box');
  await player.swipe('p4_body_box', 'up');
};
