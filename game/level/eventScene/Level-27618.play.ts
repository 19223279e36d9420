import type { Play } from '../../../player/player.ts';
import type scene from './Level-27618.scene.ts';

type Level = Play<typeof scene>;

const care: Level = async player => {
  await player.drag('mifan', 'nv_box');
  await player.drag('paper', 'nv_box');
  await player.doubleTap('diannao_screen');
  await player.tap('kongntiao_off');
  await player.doubleTap('jiasiqi');
  await player.hold('liushengji_box');
  await player.hold('guimen');
  await player.drag('yifu', 'gui_box');
};

export const win: Level = async player => {
  await player.drag('yifu', 'nv_box'); // her sleeves would smear it
  await player.tap('bingxiang_box');
  await player.swipe('chuanglian', 'left');
  await care(player);
};

/** Each of the four would smear it. */
export const lose: Level = async player => {
  await player.tap('bingxiang_box');
  for (const thing of ['shuibei', 'beizi', 'kele', 'shouji'] as const) {
    await player.drag(thing, 'nv_box');
    await player.revive();
  }
  await player.swipe('chuanglian', 'right'); // by its other half
  await care(player);
};
