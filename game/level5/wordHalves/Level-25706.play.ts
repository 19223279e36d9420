import type { Play } from '../../../player/player.ts';
import type scene from './Level-25706.scene.ts';
import { join } from './wordHalves.play.ts';

const RIGHT =
  '意足 似锦 意冷 似箭 不钱 肉跳 直钱 二意 凡饷 莫展 就错 仇报 到底 从薪 钱例 俸公 善感 不倦 一薪 不下'.split(' ');

/** The first one tries somebody else's half before. */
export const win: Play<typeof scene> = async player => {
  await join(player, 20, RIGHT[0]!, RIGHT.length);
  for (const [i, right] of RIGHT.entries()) await join(player, i + 1, right, RIGHT.length);
};
