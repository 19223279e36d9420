import type { Play } from '../../../player/player.ts';
import type scene from './Level-23439.scene.ts';
import { join } from './wordHalves.play.ts';

const RIGHT =
  '添足 点睛 虎威 待兔 补牢 弹琴 之蛙 鸡群 狗跳 成功 惊蛇 蛇影 蛇尾 凤舞 得水 之鸟 好龙 失马 为马 识途'.split(' ');

/** The first one tries somebody else's half before. */
export const win: Play<typeof scene> = async player => {
  await join(player, 20, RIGHT[0]!, RIGHT.length);
  for (const [i, right] of RIGHT.entries()) await join(player, i + 1, right, RIGHT.length);
};
