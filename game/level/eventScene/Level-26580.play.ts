import type { Play } from '../../../player/player.ts';
import type scene from './Level-26580.scene.ts';

type Level = Play<typeof scene>;

const hideAll: Level = async player => {
  for (const door of ['yigui', 'bingxiang', 'diaogui'] as const) await player.doubleTap(door);
  await player.drag('qunzi', 'bai');
  await player.drag('niuzai', 'qing');
  await player.drag('binggun', 'bai');
  await player.drag('fenbing', 'qing');
  await player.drag('naicha', 'qing');
  await player.swipe('before_6', 'left');
  await player.drag('dan', 'bingxiang_box');
  await player.drag('jiu', 'tong');
  await player.swipe('beizi', 'up');
  await player.drag('shouji', 'qing');
  await player.doubleTap('men');
};

export const win = hideAll;

/** The monk comes to who opens too early. */
export const lose: Level = async player => {
  await player.doubleTap('men');
};
