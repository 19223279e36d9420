import type { Play } from '../../../player/player.ts';
import type scene from './Level-25683.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.tap('camera');
  await player.swipe('zhong_shou_box', 'down');
  await player.tap('zuo_lian_box');
  await player.swipe('zuo_toufa_box', 'down');
  await player.swipe('zuo_shou_box', 'up');
  await player.swipe('zuo_duzi_box', 'right');
  await player.tap('xiangjiaopi');
  await player.swipe('zhong_yifu_box', 'down');
  await player.swipe('zhong_shou_box', 'down');
  await player.swipe('you_toufa_box', 'up');
  await player.swipe('you_xiaba_box', 'left');
  await player.tap('you_yaodai_box');
  await player.swipe('you_kujiao_box', 'down');
  await player.drag('xiezi', 'you_jiao_box');
};

/** The stars arrive first. */
export const lose: Level = player => player.wait(150);
