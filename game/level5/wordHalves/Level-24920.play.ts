import type { Play } from '../../../player/player.ts';
import type scene from './Level-24920.scene.ts';
import { join } from './wordHalves.play.ts';

const RIGHT = '一毛 二鸟 六臂 八方 六色 八下 十美 百中 万马 八脚 两断 三刀'.split(' ');

/** The first one tries somebody else's half before. */
export const win: Play<typeof scene> = async player => {
  await join(player, 12, RIGHT[0]!, RIGHT.length);
  for (const [i, right] of RIGHT.entries()) await join(player, i + 1, right, RIGHT.length);
};
