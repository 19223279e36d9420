/*
 * Plays the level to its win and to its loss. Both tap the box first, because the dishes stay
 * hidden until it is opened.
 */
import type { Player } from '../../../player/player.ts';
import { placeAll, upTo } from './placing.play.ts';

export const win = async (player: Player) => {
  await player.tap('box');
  await placeAll(player, upTo(16));
};

/** The third wrong price loses for good. */
export const lose = async (player: Player) => {
  await player.tap('box');
  // Dish 1 goes right; the three pairs of unlike numbers are wrong tries and reach the scene's
  // limit of 3.
  await placeAll(player, [1, [2, 5], [5, 2], [6, 2]]);
};
