import type { Player } from '../../../player/player.ts';
import { placeAll, upTo } from './placing.play.ts';

export const win = (player: Player) => placeAll(player, upTo(14));

/** The third wrong one; who goes on keeps what is right, and has three tries again. */
export const lose = async (player: Player) => {
  await placeAll(player, [1, [3, 2], [2, 3], [3, 2]]);
  await player.revive();
  await placeAll(player, upTo(14));
};
