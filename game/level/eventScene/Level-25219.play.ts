import type { Play } from '../../../player/player.ts';
import type scene from './Level-25219.scene.ts';

export const win: Play<typeof scene> = async player => {
  await player.tap('kaiguan');
  await player.drag('dangao', 'yizi');
  await player.drag('dengzhao', 'deng');
  await player.drag('penzai', 'hua');
  await player.drag('huakuang', 'hua2');
  await player.drag('chuanglian', 'lian');
  await player.drag('shafatao', 'yizi');
  await player.drag('dangao', 'zhixiang');
  await player.drag('qiqiu', 'chuang');
  await player.swipe('hengfu', 'up');
  await player.tap('kaiguan');
};
