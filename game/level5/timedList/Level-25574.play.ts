import type { Player } from '../../../player/player.ts';
import { placeAll, upTo } from './placing.play.ts';

export const win = (player: Player) => placeAll(player, upTo(32));

/** The fifth wrong name is one too many; what is right costs nothing. */
export const lose = (player: Player) => placeAll(player, [1, [3, 2], [2, 3], [5, 4], [4, 5], [7, 6]]);
