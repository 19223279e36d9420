import type { Play } from '../../../player/player.ts';
import type scene from './Level-30879.scene.ts';
import { join } from './wordHalves.play.ts';

const RIGHT = '牛 马 鸡 狗 鸡 鼠 鹅 猫 牛 鱼 虎 龙'.split(' ');

/** The goose is somebody else's. */
export const win: Play<typeof scene> = async player => {
  await join(player, 1, '鹅', RIGHT.length);
  for (const [i, right] of RIGHT.entries()) await join(player, i + 1, right, RIGHT.length);
};
