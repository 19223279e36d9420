import type { Play } from '../../../player/player.ts';
import type scene from './Level-27403.scene.ts';

type Level = Play<typeof scene>;

/** One thing after the other. */
export const win: Level = async player => {
  await player.drag('xiguan', 'nan_box');
  await player.swipe('lvzhi', 'up');
  await player.swipe('baobao3', 'down');
  for (const thing of [
    'xiguan',
    'zhulin',
    'suliaodai',
    'yimajin',
    'kele',
    'fanshu',
    'qiuyin_box',
    'taiyang',
  ] as const) {
    await player.drag(thing, 'nv_box');
    await player.wait(5);
  }
};

export const lose: Level = async player => {
  await player.drag('xiguan', 'nv_box');
  await player.drag('she_box', 'nv_box');
};
