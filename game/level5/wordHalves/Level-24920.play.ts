import type { Play } from '../../../player/player.ts';
import type scene from './Level-24920.scene.ts';
import { join } from './wordHalves.play.ts';

const RIGHT =
  '落四 八下 两语 六色 六臂 万马 一生 十美 一十 八舌 八脚 二意 暮四 四海 八方 百计 百中 二净 五次 八门'.split(' ');

/** The first one tries somebody else's half before. */
export const win: Play<typeof scene> = async player => {
  await join(player, 20, RIGHT[0]!, RIGHT.length);
  for (const [i, right] of RIGHT.entries()) await join(player, i + 1, right, RIGHT.length);
};
