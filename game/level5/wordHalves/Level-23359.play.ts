import type { Play } from '../../../player/player.ts';
import type scene from './Level-23359.scene.ts';
import { join } from './wordHalves.play.ts';

const RIGHT = '面 头 上树 打滚 鸡 米线 青椒 糖 桂鱼 墙 肉丝 耳朵 子 脑 酥 肺片 锅 饼 包 饭'.split(' ');

/** A cat that rolls is no dish. */
export const win: Play<typeof scene> = async player => {
  await join(player, 12, '打滚', RIGHT.length);
  for (const [i, right] of RIGHT.entries()) await join(player, i + 1, right, RIGHT.length);
};
