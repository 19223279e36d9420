import type { Play } from '../../../player/player.ts';
import type scene from './Level-24675.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('shafa', 'nan_box');
  await player.tap('yigui_door_close');
  await player.doubleTap('chufang_door');
  await player.swipe('gap_top', 'right');
  await player.swipe('pisa_gaizi', 'up');
  await player.drag('jiandao', 'shafa_baozhen');
  for (const thing of [
    'yicha_yifu1',
    'yicha_yifu2',
    'yicha_yifu4',
    'yicha_yifu3',
    'gou_yifu',
    'beizi_yigui',
    'yifu1_yigui',
    'yifu2_yigui',
    'tv',
    'desk_bu',
    'chuju',
    'caishenye',
    'maotang',
    'beizi_gap',
    'gap',
    'shafa_baozhen_po',
    'pisa_box',
    'shafa',
  ] as const)
    await player.drag(thing, 'nan_box');
};

/** He lies there and freezes. */
export const lose: Level = player => player.wait(150);
