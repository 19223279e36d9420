import type { Play } from '../../../player/player.ts';
import type scene from './Level-22139.scene.ts';

type Level = Play<typeof scene>;

const fixAll: Level = async player => {
  await player.tap('gm_finger_box');
  await player.swipe('gm_face', 'left');
  await player.swipe('gm_body_box', 'up');
  await player.swipe('gm_body_box', 'up');
  await player.swipe('br_hair_box_R', 'left');
  await player.swipe('br_hair_box_L', 'right');
  await player.swipe('shaver_top', 'up', 40);
  await player.drag('shaver_top', 'br_mustache_place');
  for (let pull = 0; pull < 4; pull++) await player.tap('br_cloth_box');
  await player.drag('bridegroom', 'bride');
  await player.drag('stone_top', 'b_stone_place');
  await player.drag('makeup', 'b_face');
  await player.drag('headwear_top', 'b_headwear_place');
  await player.tap('bm_hand_box');
  await player.swipe('dress_box', 'down');
};

export const win = fixAll;

/** The fan hides the bride: without lowering it there is no photo. */
export const fan: Level = async player => {
  await player.swipe('b_hand_box', 'up');
  await fixAll(player);
  await player.swipe('b_hand2_box', 'down');
};
