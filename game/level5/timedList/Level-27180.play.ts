import type { Player } from '../../../player/player.ts';
import { placeAll, upTo } from './placing.play.ts';

/** The emperor and the empress are there from the start. */
export const win = (player: Player) =>
  placeAll(
    player,
    upTo(32).filter(id => id !== 10 && id !== 11),
  );
