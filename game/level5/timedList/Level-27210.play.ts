import type { Player } from '../../../player/player.ts';
import { placeAll, upTo } from './placing.play.ts';

/** The horse may take the noodles that the cow could have as well. */
export const win = (player: Player) => placeAll(player, [...upTo(10), [12, 11], 11, 13, 14]);
