import type { Play } from '../../../player/player.ts';
import type scene from './Level-26577.scene.ts';

export const win: Play<typeof scene> = async player => {
  await player.drag('saoba', 'nv_box');
  await player.drag('shuiguan', 'before_2');
  await player.drag('zuodian', 'zixingche_area');
  await player.drag('lun1', 'zixingche_area');
  await player.drag('lun2', 'zixingche_area');
  await player.drag('cheling', 'zixingche_area');
  await player.drag('yifu', 'jia');
  await player.drag('laji', 'tong');
  await player.swipe('before_8', 'left');
  await player.swipe('koudai_box', 'up');
  await player.tap('phone');
};
