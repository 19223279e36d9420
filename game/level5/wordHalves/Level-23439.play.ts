import type { Play } from '../../../player/player.ts';
import type scene from './Level-23439.scene.ts';
import { join } from './wordHalves.play.ts';

const RIGHT =
  '无法无天 丢三落四 一鸣惊人 不三不四 成人之美 有目共睹 唇齿相依 三五成群 垂头丧气 脱口而出 度日如年 说长道短 四大皆空 皮开肉绽 水落石出 能上能下 非驴非马 缺衣少食 有机可乘 东拉西扯'.split(
    ' ',
  );

/** The first one tries somebody else's half before. */
export const win: Play<typeof scene> = async player => {
  await join(player, 20, RIGHT[0]!, RIGHT.length);
  for (const [i, right] of RIGHT.entries()) await join(player, i + 1, right, RIGHT.length);
};
