import { fillingBowls } from './bowl.play.ts';

const ON_TOP = [15, 6, 7, 10];
const ORDERS = [
  [17, 5, 11, 4, 15],
  [17, 5, 11, 10, 15, 15, 15],
  [5, 4, 10],
  [17, 5, 11, 4, 3, 10, 6, 7, 15, 15],
  [3, 4, 5, 11, 12, 13, 14, 17, 18, 15],
];

export const { win, lose } = fillingBowls(ORDERS, async (player, order) => {
  await player.tap('food_1');
  for (const food of order.filter(one => !ON_TOP.includes(one))) await player.tap(`food_${food}`);
  await player.wait(16);
  for (const food of order.filter(one => ON_TOP.includes(one))) await player.tap(`food_${food}`);
});
