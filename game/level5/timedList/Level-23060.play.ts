/*
 * Plays to the win by bringing sixteen neighbours home, the emperor first and the cat last.
 */
import type { Player } from '../../../player/player.ts';
import { placeAll } from './placing.play.ts';

/** From the highest floor down. */
const HOMES = [21, 23, 24, 17, 18, 19, 13, 14, 15, 16, 9, 10, 12, 8, 3, 4] as const;

export const win = (player: Player) => placeAll(player, HOMES);
