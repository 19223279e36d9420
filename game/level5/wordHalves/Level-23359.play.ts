import type { Play } from '../../../player/player.ts';
import type scene from './Level-23359.scene.ts';
import { join } from './wordHalves.play.ts';

const RIGHT = '面 头 上树 打滚 饭 米线 轧糖 糖 桂鱼 墙 肉丝 耳朵 羹 脑 酥 肺片 菜 锅 饼 粥'.split(' ');

/** A sheep that came to eat is not on the menu. */
export const win: Play<typeof scene> = async player => {
  await join(player, 13, '肉丝', RIGHT.length);
  for (const [i, right] of RIGHT.entries()) await join(player, i + 1, right, RIGHT.length);
};
