import type { Play } from '../../../player/player.ts';
import type scene from './Level-25706.scene.ts';
import { join } from './wordHalves.play.ts';

const RIGHT = '可失 山大 乾坤 吐气 居上 壮志 动地 不休 色舞 当然 诚意 烂额 相看 猛进 天晴 璧合'.split(' ');

/** The first one tries somebody else's half before. */
export const win: Play<typeof scene> = async player => {
  await join(player, 16, RIGHT[0]!, RIGHT.length);
  for (const [i, right] of RIGHT.entries()) await join(player, i + 1, right, RIGHT.length);
};
