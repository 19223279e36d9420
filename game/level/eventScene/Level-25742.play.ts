import type { Play } from '../../../player/player.ts';
import type scene from './Level-25742.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.tap('bingxiang_box');
  await player.tap('guizi_open_box');
  await player.drag('luosifen', 'tieguo');
  await player.drag('zhenxian', 'yujin');
  await player.swipe('door_close', 'right');
  await player.swipe('men_box', 'up');
  for (const thing of [
    'saoba',
    'qiangniuhua_hua',
    'yezi',
    'caihua',
    'jinzhengu',
    'jiaoquang',
    'yangmao',
    'zhijin',
    'zhizhuwang',
    'xiezi_hua',
    'miantiao',
    'xianhua',
    'money',
    'maojinhua',
  ] as const)
    await player.drag(thing, 'nv_tou');
  await player.swipe('nv_tou_box', 'left');
};

/** Spring passes. */
export const lose: Level = player => player.wait(150);
