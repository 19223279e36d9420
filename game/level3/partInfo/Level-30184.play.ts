import type { Play } from '../../../player/player.ts';
import type scene from './Level-30184.scene.ts';

export const win: Play<typeof scene> = async player => {
  await player.drag('yazi', 'k1');
  await player.drag('qingcai', 'k2');
  await player.drag('xiaoqiu', 'k3');
  await player.drag('beizi', 'k4');
  await player.drag('hua', 'k5');
  await player.drag('chuizi', 'k6');
  await player.drag('shuitong', 'k7');
  await player.drag('jinggai', 'k8');
  await player.drag('hengfu', 'cunkou');
};

/** Somebody works down there. */
export const lose: Play<typeof scene> = player => player.drag('chuizi', 'k8');
