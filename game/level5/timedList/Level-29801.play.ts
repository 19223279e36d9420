import type { Player } from '../../../player/player.ts';
import { placeAll, upTo } from './placing.play.ts';

export const win = (player: Player) => placeAll(player, upTo(29));

/** The third region in a wrong row loses for good. */
export const lose = (player: Player) => placeAll(player, [1, [2, 6], [6, 14], [3, 15]]);
