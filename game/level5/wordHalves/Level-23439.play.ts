import type { Play } from '../../../player/player.ts';
import type scene from './Level-23439.scene.ts';
import { join } from './wordHalves.play.ts';

const RIGHT = '狗 马线 虎 掌 鹰 虾 结 牛 马 帽 裤 葵'.split(' ');

/** The first one tries somebody else's half before. */
export const win: Play<typeof scene> = async player => {
  await join(player, 12, RIGHT[0]!, RIGHT.length);
  for (const [i, right] of RIGHT.entries()) await join(player, i + 1, right, RIGHT.length);
};
