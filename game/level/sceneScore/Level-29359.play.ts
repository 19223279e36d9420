import type { Play } from '../../../player/player.ts';
import type scene from './Level-29359.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('yifu', 'nv1');
  await player.drag('yifu', 'nan1');
  await player.swipe('nv2_shou', 'down');
  await player.drag('tuimao', 'guangtou');
  await player.swipe('nv3_shou', 'up');
  await player.swipe('nan2_shou', 'left');
  await player.drag('hua', 'nv1');
  await player.doubleTap('zui');
  await player.doubleTap('shui');
};
