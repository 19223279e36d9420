import type { Play } from '../../../player/player.ts';
import type scene from './Level-23439.scene.ts';
import { join } from './wordHalves.play.ts';

const RIGHT =
  '有机可乘 无法无天 引人入胜 一鸣惊人 成人之美 东拉西扯 有声有色 头头是道 一模一样 一泻千里 垂头丧气 皮开肉绽 愿者上钩 大打出手 原地踏步 未雨绸缪 改头换面 说长道短 以貌取人 能上能下'.split(
    ' ',
  );

/** The first one tries somebody else's half before. */
export const win: Play<typeof scene> = async player => {
  await join(player, 20, RIGHT[0]!, RIGHT.length);
  for (const [i, right] of RIGHT.entries()) await join(player, i + 1, right, RIGHT.length);
};
