import type { Play } from '../../../player/player.ts';
import type scene from './Level-25420.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('saoba', 'guazi');
  await player.drag('fu', 'patch');
  await player.tap('door_close');
  for (const litter of ['laji', 'laji2', 'laji3', 'laji4', 'laji5'] as const) await player.drag(litter, 'door_open');
  await player.drag('qingjieji_s', 'xiwaitai_box');
  await player.drag('mabu', 'xiwaitai_box');
  await player.drag('qingjieji_s', 'floor_box');
  await player.drag('dituo', 'floor_box');
  await player.drag('pingzi_w', 'zhiwujia_box');
  await player.hold('loushui');
  await player.swipe('ad', 'left');
  await player.drag('fu', 'patch');
  await player.doubleTap('fu_zheng');
  await player.drag('beizi', 'chuanglian');
  await player.swipe('nan_box', 'up');
  await player.drag('saoba', 'guazi');
};
