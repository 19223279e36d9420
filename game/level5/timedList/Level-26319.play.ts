/*
 * Wins the level in an order that its covered and hidden things allow: the lipstick comes out from
 * under the dog, the bag is put in its place and opened, and what was in it comes last.
 */
import type { Player } from '../../../player/player.ts';
import { placeAll, upTo } from './placing.play.ts';

export const win = async (player: Player) => {
  // None of these is covered or hidden, so they can go straight to their prints.
  await placeAll(player, upTo(30));
  // The lipstick travels under him. It is put down for good further on, where 31 is named again
  // after the hold.
  await player.drag('item31', 'place31'); // the dog and all
  await player.hold('item31', 1.1);
  await placeAll(player, [31, 32]);
  // The bag opens after a hold of 1, so 1.1 is just enough. It must stand in its place by now, and
  // it brings items 33 to 37.
  await player.hold('after_32', 1.1);
  // Hidden until the bag is open, so they cannot come any earlier.
  await placeAll(player, [33, 34, 35, 36, 37]);
};
