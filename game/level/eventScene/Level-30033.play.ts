import type { Play } from '../../../player/player.ts';
import { phoning } from './eavesdrop.play.ts';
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
};

export const { win, lose }: { readonly win: Level; readonly lose: Level } = phoning(closeAll);
