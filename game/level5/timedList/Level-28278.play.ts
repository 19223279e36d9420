import type { Player } from '../../../player/player.ts';
import { placeAll } from './placing.play.ts';

/** From the highest storey down. */
const GAPS = [5, 6, 7, 14, 16, 3, 4, 11, 12, 8, 9, 10, 13, 15, 1, 17, 18, 2, 19, 20] as const;

export const win = (player: Player) => placeAll(player, GAPS);

/** A line that three share is said with the last of them; the fifth word in a wrong gap loses. */
export const lose = (player: Player) => placeAll(player, [5, 6, 7, [13, 12], [13, 11], [16, 8], [2, 1], [19, 20]]);
