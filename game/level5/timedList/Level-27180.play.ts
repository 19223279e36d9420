import type { Player } from '../../../player/player.ts';
import { placeAll, upTo } from './placing.play.ts';

/** Some are there from the start. */
const THERE = [3, 5, 6, 10, 11, 19, 23, 31, 32];

export const win = (player: Player) =>
  placeAll(
    player,
    upTo(32).filter(id => !THERE.includes(id)),
  );
