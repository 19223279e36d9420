import type { Play } from '../../../player/player.ts';
import type scene from './Level-26271.scene.ts';

type Level = Play<typeof scene>;

/** One thing after the other. */
export const win: Level = async player => {
  const rest = () => player.wait(5);
  await player.drag('xiguan', 'nv_box');
  await rest();
  await player.doubleTap('door_left_close');
  await player.drag('futou_box', 'zhuzi_box');
  await player.drag('zhuzi', 'nv_box');
  await rest();
  for (const thing of ['lajidai', 'yangqiping', 'pengzai'] as const) {
    await player.drag(thing, 'nv_box');
    await rest();
  }
  await player.doubleTap('baobao');
  await player.drag('yimajing', 'nv_box');
  await rest();
  await player.drag('kele', 'nv_box');
  await rest();
  await player.drag('chuizi_box', 'shoudiantong');
  await player.drag('dianchi', 'nv_box');
  await rest();
  await player.doubleTap('door_right_close');
  await player.drag('miehuqi', 'nan_box');
};

/** All at once: one thing helps while the other still does. */
export const hurried: Level = async player => {
  await player.doubleTap('door_right_close');
  await player.drag('miehuqi', 'nan_box');
  await player.doubleTap('door_left_close');
  await player.doubleTap('baobao');
  await player.drag('futou_box', 'zhuzi_box');
  await player.drag('chuizi_box', 'shoudiantong');
  for (const thing of ['xiguan', 'zhuzi', 'lajidai', 'yangqiping', 'pengzai', 'yimajing', 'kele', 'dianchi'] as const)
    await player.drag(thing, 'nv_box');
};

/** The most air of all, and it lifts her out of the water. */
export const lose: Level = async player => {
  await player.drag('xiguan', 'nv_box');
  await player.drag('qiqiu', 'nv_box');
};
