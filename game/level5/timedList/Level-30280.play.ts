import type { Player } from '../../../player/player.ts';
import { placeAll, upTo } from './placing.play.ts';

export const win = (player: Player) => placeAll(player, upTo(13));

/** Three fruits in wrong places; what was right before stays there. */
export const lose = async (player: Player) => {
  await placeAll(player, [1, [5, 6], [6, 5], [7, 9]]);
  await player.revive();
  await placeAll(player, upTo(13));
};
