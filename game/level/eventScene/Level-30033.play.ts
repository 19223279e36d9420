import type { Play } from '../../../player/player.ts';
import type scene from './Level-30033.scene.ts';

type Level = Play<typeof scene>;

const closeAll: Level = async player => {
  await player.tap('chuang_close');
  await player.drag('yingwu', 'chuang_box');
  await player.drag('suo_s', 'bingxiang');
  await player.swipe('pingfeng', 'left');
  await player.swipe('chazuo_box', 'down');
  await player.drag('maojin', 'hua');
  await player.drag('xichenqi', 'ditan');
  await player.drag('guogai', 'guo');
  await player.swipe('chouti_box', 'down');
  await player.drag('jiaobu', 'zhixiang');
  await player.doubleTap('gaibu');
  await player.drag('yifu', 'xiyiji');
  await player.drag('phone', 'nv_box');
};

export const win: Level = async player => {
  await player.drag('phone', 'nv_box');
  await closeAll(player);
};

export const lose: Level = async player => {
  for (let i = 0; i < 3; i++) await player.drag('phone', 'nv_box');
  await player.revive();
  await closeAll(player);
};
