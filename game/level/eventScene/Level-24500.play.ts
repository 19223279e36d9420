import type { Play } from '../../../player/player.ts';
import type scene from './Level-24500.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('cloth_gam', 'p3_body_box');
  await player.tap('p1_hand');
  await player.swipe('p1_hair', 'left');
  await player.drag('fgb', 'p1_face');
  await player.tap('rubber_box');
  await player.drag('rubber', 'p2_face');
  await player.tap('bush');
  await player.drag('jd', 'p3_hair');
  await player.tap('p3_eye');
  await player.swipe('p3_finger', 'down');
  await player.tap('p3_hand1');
  await player.drag('cloth_pink', 'p3_body_box');
  await player.drag('cloth_gam', 'tun');
  await player.swipe('tail', 'up');
  await player.tap('pipi_box');
};
