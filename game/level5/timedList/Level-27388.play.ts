/*
 * Plays the level from the first picture to the last, waiting for new pictures and opening the
 * cake, door and quilt on the way.
 */
import type { Player } from '../../../player/player.ts';
import { placeAll } from './placing.play.ts';

export const win = async (player: Player) => {
  await placeAll(player, [1, 2]);
  for (const cards of [
    [3, 4],
    [5, 6],
    [7, 8, [5, 9]],
    [10, 11],
  ] as const) {
    // A card is a number or a pair; flat() makes both start with a plain number.
    await player.until(() => player.sees(`place${[cards[0]].flat()[0]}`), 'the next picture does not come');
    await player.wait(1);
    await placeAll(player, cards);
  }
  await player.hold('cake', 0.9);
  await placeAll(player, [12]);
  await player.until(() => player.sees('place13'), 'the last picture does not come');
  await player.wait(1);
  await placeAll(player, [13]);
  await player.swipe('door', 'right', 160);
  await placeAll(player, [14]);
  await player.hold('quilt', 0.9);
  await placeAll(player, [[12, 15]]);
};
