// Things that several of these levels give to somebody.

import { dot, type Hex, line, oval, rect, repeat, shape } from '../../../art/draw.ts';
import { type Drawing, drawing } from '../../../art/index.ts';
import { collage } from '../../../workshop/kit/index.ts';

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

/** A wheel of fire for each foot. */
export const fireWheels = collage(['fireWheel', -40, 0, 100], ['fireWheel', 40, 0, 100]);

/** A tray, seen from above. */
export const roundTray = drawing(
  () =>
    oval(0, 0, 112, 66, '#8a4d28') +
    oval(0, -5, 104, 58, '#c98750') +
    oval(0, -3, 82, 42, '#e0a870') +
    line('-100,-12 -122,-6 -102,8', '#8a4d28', 10) +
    line('100,-12 122,-6 102,8', '#8a4d28', 10),
);

/** Snow over whatever a place has for its ground. */
export const snowyGround = drawing(
  () =>
    shape('-420,0,0 -250,-34 -60,-6 130,-38 300,-8 420,-26,0 420,420,0 -420,420,0', '#f6f9ff') +
    line('-330,70 -200,52 -90,72', '#dbe5f6', 10) +
    line('40,120 170,100 290,122', '#dbe5f6', 10),
);

/** All of a snowman but the head. */
export const snowBody = drawing(
  () =>
    line('-84,-190 -160,-240', '#7a5236', 9) +
    line('84,-190 160,-240', '#7a5236', 9) +
    line('-136,-224 -150,-196', '#7a5236', 7) +
    line('136,-224 150,-196', '#7a5236', 7) +
    dot(0, -96, 112, '#dfe8f7') +
    dot(0, -100, 108, '#ffffff') +
    dot(0, -196, 88, '#dfe8f7') +
    dot(0, -199, 85, '#ffffff') +
    [-220, -184, -110, -70].map(y => dot(0, y, 8, '#3a3346')).join('') +
    rect(-72, -282, 144, 32, '#e8304f', 16) +
    rect(24, -268, 32, 86, '#e8304f', 10),
);
