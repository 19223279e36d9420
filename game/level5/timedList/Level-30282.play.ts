import type { Player } from '../../../player/player.ts';
import { placeAll, upTo } from './placing.play.ts';

export const win = (player: Player) => placeAll(player, upTo(24));

/** Three labels in wrong places; who goes on keeps what is right. */
export const lose = async (player: Player) => {
  await placeAll(player, [1, [3, 4], [4, 3], [5, 6]]);
  await player.revive();
  await placeAll(player, upTo(24));
};
