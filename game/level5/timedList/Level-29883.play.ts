import type { Player } from '../../../player/player.ts';
import { placeAll, upTo } from './placing.play.ts';

/** Two of the thirty only make a third one together. */
export const win = async (player: Player) => {
  await placeAll(player, upTo(25));
  await player.drag('item29', 'item30');
  await placeAll(player, [28, 26, 27]);
};
