import type { Play } from '../../../player/player.ts';
import type scene from './Level-27409.scene.ts';

type Level = Play<typeof scene>;

const tieAll: Level = async player => {
  for (const thing of ['lajidai', 'shayu_box', 'sang', 'beizi', 'huaban', 'toushi'] as const)
    await player.drag(thing, 'nv_box');
  await player.swipe('yunduo', 'left');
  await player.drag('yunduo_niao', 'nv_box');
  await player.swipe('desk', 'right');
  await player.drag('chanzi_s', 'dong_box');
  await player.drag('pipixia_box', 'nv_box');
  await player.hold('xiangzi_e');
  await player.drag('kuangquanshui', 'xiaoshu');
  await player.drag('dashu', 'nv_box');
  await player.hold('dapao_box', 1.8);
  await player.drag('caihong', 'nv_box');
};

export const win: Level = async player => {
  await player.drag('chanzi_s', 'nv_box');
  await tieAll(player);
};

export const lose: Level = async player => {
  await player.drag('xiaoshu', 'nv_sk');
};
