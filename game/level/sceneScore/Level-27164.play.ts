import type { Play } from '../../../player/player.ts';
import type scene from './Level-27164.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.swipe('id_16', 'right'); // she isn't ready yet
  await player.swipe('faquan', 'down');
  await player.tap('hualan');
  await player.drag('chuizi_move', 'stone1');
  await player.drag('weapon', 'nvhai');
  await player.hold('weapon_box');
  await player.swipe('id_16', 'right');
  await player.until(() => player.sees('yanjing'), 'it is his turn');
  await player.swipe('nan_hand2', 'right'); // in his pillow?
  await player.swipe('yanjing', 'down');
  await player.swipe('baozheng', 'down');
  await player.drag('shuzi', 'hair');
  await player.swipe('shuaya_right1', 'right');
  await player.swipe('shuaya_left2', 'left');
  await player.swipe('shuaya_right3', 'right');
  await player.swipe('shuaya_left4', 'left');
  await player.swipe('nan_hand1', 'up');
  await player.swipe('nan_hand2', 'right');
};

/** Nobody asks him to take off his mask. */
export const masked: Level = async player => {
  await player.swipe('faquan', 'down');
  await player.tap('hualan');
  await player.drag('chuizi_move', 'stone1');
  await player.drag('weapon', 'nvhai');
  await player.hold('weapon_box');
  await player.swipe('id_16', 'right');
  await player.until(() => player.sees('yanjing'), 'it is his turn');
  await player.drag('shuzi', 'hair');
  await player.swipe('shuaya_right1', 'right');
  await player.swipe('shuaya_left2', 'left');
  await player.swipe('shuaya_right3', 'right');
  await player.swipe('shuaya_left4', 'left');
  await player.swipe('nan_hand1', 'up');
  await player.swipe('nan_hand2', 'right');
};
