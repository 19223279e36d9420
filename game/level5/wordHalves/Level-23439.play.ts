import type { Play } from '../../../player/player.ts';
import type scene from './Level-23439.scene.ts';
import { join } from './wordHalves.play.ts';

const RIGHT =
  '无法无天 有口难言 一鸣惊人 白玉无瑕 旁若无人 有目共睹 唇齿相依 表里如一 垂头丧气 脱口而出 同甘共苦 说长道短 四大皆空 皮开肉绽 水落石出 儿女双全 出人头地 缺衣少食 有机可乘 成人之美'.split(
    ' ',
  );

/** The first one tries somebody else's half before. */
export const win: Play<typeof scene> = async player => {
  await join(player, 20, RIGHT[0]!, RIGHT.length);
  for (const [i, right] of RIGHT.entries()) await join(player, i + 1, right, RIGHT.length);
};
