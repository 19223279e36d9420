/*
 * Serves the guests one by one, looking at three clues each before tapping the foods and
 * confirming the bowl.
 */
import { fillingBowls } from './bowl.play.ts';

/**
 * One row per guest; a number written twice is a double portion.
 */
const ORDERS = [
  [8, 1, 2, 3, 5, 5, 6, 6, 7, 7, 8],
  [2, 4, 5],
  [2, 3, 4, 5, 6],
  [1, 2, 4, 5, 6, 7, 8],
];

export const { win, lose } = fillingBowls(ORDERS, async (player, order, guest) => {
  for (const clue of [1, 2, 3]) await player.tap(`clue_${clue}_${guest}`);
  for (const food of order) await player.tap(`food_${food}`);
  await player.tap('okClickBox');
});
