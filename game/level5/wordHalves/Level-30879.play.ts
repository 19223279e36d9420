import type { Play } from '../../../player/player.ts';
import type scene from './Level-30879.scene.ts';
import { join } from './wordHalves.play.ts';

const RIGHT = '牛 马 马 狗 鸡 鸡 鹅 猫 鱼 鱼 虎 龙'.split(' ');

/** A snail is no horse. */
export const win: Play<typeof scene> = async player => {
  await join(player, 1, '马', RIGHT.length);
  for (const [i, right] of RIGHT.entries()) await join(player, i + 1, right, RIGHT.length);
};
