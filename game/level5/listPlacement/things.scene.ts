// Things that several of these levels give to somebody.

import { type Hex, line, rect, repeat, shape } from '../../../art/draw.ts';
import { type Drawing, drawing } from '../../../art/index.ts';

/** A charging cable, with a plug at each end. */
export const chargingCable = (colour: Hex): Drawing =>
  drawing(
    () =>
      line('-84,0 -40,-46 0,4 40,52 84,0', colour, 13) +
      [-1, 1]
        .map(side => rect(side * 98 - 20, -16, 40, 32, '#4a4f66', 7) + rect(side * 124 - 8, -9, 16, 18, '#c9cbd8', 3))
        .join(''),
  );

/** A mosquito net that somebody stands under. */
export const netOver = drawing(
  () =>
    shape('0,-520 34,-508 96,-430 118,-240 138,0,0 -138,0,0 -118,-240 -96,-430 -34,-508', '#f4f8ff', 'opacity=".42"') +
    repeat(5, i =>
      line(
        [
          [0, -515],
          [(i - 2) * 44, -430],
          [(i - 2) * 56, -220],
          [(i - 2) * 66, -2],
        ],
        '#dfe8fb',
        3,
      ),
    ) +
    line('-138,-3 0,4 138,-3', '#dfe8fb', 7),
);
