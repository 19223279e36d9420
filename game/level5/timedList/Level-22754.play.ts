/*
 * Plays to the win by placing cards up to id 13, the last small peach.
 */
import type { Player } from '../../../player/player.ts';
import { placeAll, upTo } from './placing.play.ts';

export const win = (player: Player) => placeAll(player, upTo(13));
