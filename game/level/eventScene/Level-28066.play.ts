import type { Play } from '../../../player/player.ts';
import type scene from './Level-28066.scene.ts';

type Level = Play<typeof scene>;

const dressUp: Level = async player => {
  await player.doubleTap('door_left_close');
  await player.drag('futou_s', 'zhuzi_box');
  await player.doubleTap('baobao_close');
  await player.drag('chuizi_s', 'shoudiantong');
  const things = ['xiguan', 'zhuzi', 'lajidai', 'yangqiping', 'pengzai', 'yimajing', 'qishui', 'dianchi'] as const;
  for (const thing of things) await player.drag(thing, 'nv_box');
  await player.drag('miehuoqi', 'nan_box');
};

export const win: Level = async player => {
  await player.drag('chuizi_s', 'zhuzi_box'); // that takes an axe
  await player.doubleTap('door_right_close');
  await dressUp(player);
};

/** Whatever a tree doesn't do gives her away. */
export const lose: Level = async player => {
  await player.doubleTap('door_right_close');
  for (const thing of ['miehuoqi', 'qiqiu'] as const) {
    await player.drag(thing, 'nv_box');
    await player.revive();
  }
  await player.swipe('dianxian1', 'down');
  await player.revive();
  await dressUp(player);
};
