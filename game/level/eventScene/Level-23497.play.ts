import type { Play } from '../../../player/player.ts';
import type scene from './Level-23497.scene.ts';

export const win: Play<typeof scene> = async player => {
  await player.swipe('hand_box', 'right');
  await player.swipe('g_hand_box', 'down');
  await player.tap('bm_hand_box');
  await player.tap('gm_hand_box');
  await player.drag('groomsman', 'gm_place');
  await player.drag('bridesmaid', 'bm_place');
  await player.swipe('hand_box', 'right');
  await player.swipe('deng', 'up');
  await player.drag('new_photo', 'old_photo');
  await player.drag('bm_bag_box', 'b_head');
  await player.swipe('jitui_box', 'down');
  for (const thing of ['hn1_box', 'hn2', 'hn3'] as const) await player.tap(thing);
  await player.swipe('koudai', 'up');
  await player.drag('redPacket2', 'bride');
  await player.drag('redPacket1', 'chuang');
  await player.drag('shoe', 'foot');
};
