import type { Play } from '../../../player/player.ts';
import type scene from './Level-23497.scene.ts';

export const win: Play<typeof scene> = async player => {
  await player.swipe('hand_box', 'right'); // somebody else holds hers
  await player.swipe('g_head_box', 'right');
  await player.tap('gm_hand_box');
  await player.swipe('b_hand_box', 'left'); // past the bridesmaid
  await player.tap('bm_hand_box');
  await player.drag('bridesmaid', 'bride');
  await player.drag('groomsman', 'gm_place');
  await player.swipe('deng', 'up');
  await player.drag('new_photo', 'old_photo');
  await player.drag('bm_bag_box', 'b_head');
  await player.swipe('b_face_box', 'left');
  for (const thing of ['hn1_box', 'hn2', 'hn3'] as const) await player.tap(thing);
  await player.swipe('koudai', 'up');
  await player.drag('redPacket2', 'bride');
  await player.drag('redPacket1', 'chuang');
  await player.pinch('foot', 1.3); // seen from near, it is done as well
  await player.drag('shoe', 'foot');
};
