import type { Play } from '../../../player/player.ts';
import type scene from './Level-25706.scene.ts';
import { join } from './wordHalves.play.ts';

const RIGHT =
  '意足 资得 二意 不钱 多财 似箭 仇报 散漫 莫展 从薪 得意 钱例 就错 满志 到底 资在 肉跳 多彩 俸公 不下'.split(' ');

/** A saying that is spelt right has no wage in it. */
export const win: Play<typeof scene> = async player => {
  await join(player, 2, '得意', RIGHT.length);
  for (const [i, right] of RIGHT.entries()) await join(player, i + 1, right, RIGHT.length);
};
