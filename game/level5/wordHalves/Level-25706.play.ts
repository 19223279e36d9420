import type { Play } from '../../../player/player.ts';
import type scene from './Level-25706.scene.ts';
import { join } from './wordHalves.play.ts';

const RIGHT =
  '意足 怒放 事成 如焚 意冷 肉跳 气和 在焉 余悸 一意 致志 二意 似箭 从薪 无愧 人薪 铭薪 厌旧 一薪 隔肚皮'.split(' ');

/** The first one tries somebody else's half before. */
export const win: Play<typeof scene> = async player => {
  await join(player, 20, RIGHT[0]!, RIGHT.length);
  for (const [i, right] of RIGHT.entries()) await join(player, i + 1, right, RIGHT.length);
};
