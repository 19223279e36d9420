import type { Player } from '../../../player/player.ts';
import { placeAll } from './placing.play.ts';

/** The emperor and the eunuch are needed again and again; one card is enough. */
export const win = async (player: Player) => {
  await placeAll(player, [1, 2]);
  for (const cards of [
    [3, 4],
    [5, 6],
    [7, 8, 9],
    [[1, 10], 11, 12, 13, 14, 15, 16, [5, 17]],
    [18, [5, 19]],
  ] as const) {
    await player.until(() => player.sees(`place${[cards[0]].flat().at(-1)}`), 'the next picture does not come');
    await player.wait(1);
    await placeAll(player, cards);
  }
  await player.swipe('curtain', 'left', 160);
  await placeAll(player, [
    [5, 20],
    [1, 21],
  ]);
};
