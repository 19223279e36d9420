// The family's home, open at the front like a doll's house. It takes 660 × 750, and the ridge of its roof is at y 0.
// Everything in it is there twice: as it was found, and as it is once somebody has built it anew.
import { dot, line, mix, oval, rect, repeat, type Svg, shape } from '../draw.ts';
import { type Drawing, drawing } from '../things/drawing.ts';
import { moved, turned } from '../things/forms.ts';
import { icon } from '../things/icons.ts';
import { bed, cabinet, frame, plant, shelf, sofa, table, window } from './fittings.ts';
import { bush } from './landscape.ts';
import { PALETTES } from './scenery.ts';

type XY = readonly [x: number, y: number];

interface Furnishing {
  /** Its middle, for fingers and tools. */
  readonly at: XY;
  readonly built: Drawing;
  readonly found: Drawing;
}

/** Dust on everything, and nothing stands straight. */
const aged = (svg: Svg, [x, y]: XY): Svg =>
  turned(
    x % 2 ? 4 : -4,
    moved(
      -x,
      -y - 40,
      svg.replace(/#[0-9a-f]{6}(?=")/g, colour => mix(colour, '#a3958f', 0.62)),
    ),
    x,
    y + 40,
  );

/** `before` is what stood there first, where that was not the same thing in its old days. */
const furnishing = (at: XY, built: () => Svg, before = built): Furnishing => ({
  at,
  built: drawing(built),
  found: drawing(() => aged(before(), at)),
});

// ---- the house --------------------------------------------------------------------------------------

const room = (x: number, y: number, w: number, h: number, wall: string, floor: string) =>
  rect(x, y, w, h, wall) + rect(x, y + h - 14, w, 14, floor);
const WALLS: readonly (readonly [x: number, y: number, w: number, h: number, wall: string, floor: string])[] = [
  [14, 164, 350, 220, '#ebe0f6', '#d9b59a'],
  [374, 164, 272, 220, '#d5eef2', '#a9d3dc'],
  [14, 396, 350, 264, '#fbe6c6', '#d6a87c'],
  [374, 396, 272, 264, '#e2f2dc', '#dcbf9b'],
];
const chimney = rect(470, -40, 56, 90, '#c98472', 6);

export const ROOMS: Drawing = drawing(
  () => chimney + rect(0, 150, 660, 520, '#b98d76', 10) + WALLS.map(wall => room(...wall)).join(''),
);

/** Falls without end when it sinks by `FALL` again and again. */
export const FALL = 160;
export const RAIN: Drawing = drawing(() =>
  repeat(60, i => {
    const [x, y] = [((i * 97) % 630) + 14, ((i * 59) % FALL) + Math.floor(i / 15) * FALL];
    return line(
      [
        [x, y],
        [x - 6, y + 24],
      ],
      '#7fb9e2',
      5,
    );
  }),
);

const tiles = repeat(4, row =>
  repeat(13, i => {
    const x = 315 + ((i - 6) * (440 + row * 66)) / 13;
    return rect(x, 14 + row * 38, 30, 22, row % 2 ? '#ea8a72' : '#d5654f', 11);
  }),
);
const roof = shape('-26,160,0 110,0,0.1 550,0,0.1 686,160,0', '#e2765f') + tiles;
const holes = shape('180,40,0.2 250,26,0.2 268,78,0.2 206,92,0.2', '#5f4a52') + dot(470, 112, 26, '#5f4a52');

// ---- what is in it ----------------------------------------------------------------------------------

const lamp =
  rect(-2, 0, 4, 44, '#9a8a8a') +
  shape('-18,40,0.2 18,40,0.2 54,86,0 -54,86,0', '#ffc65c') +
  oval(0, 88, 30, 8, '#fff3c4');
const fireplace =
  rect(0, 0, 130, 130, '#d98b74', 10) + rect(-10, -14, 150, 24, '#b9675a', 6) + rect(26, 40, 78, 90, '#5a3a44', 12);
const stove = cabinet(0, 0, 240, 190, '#8db9a4') + rect(0, -18, 240, 24, '#f7efe0', 6);
const fridge =
  rect(0, 0, 76, 154, '#f08d84', 10) +
  rect(0, 56, 76, 4, '#cf6f6b') +
  rect(8, 20, 6, 26, '#fff4ea', 3) +
  rect(8, 68, 6, 40, '#fff4ea', 3);
const desk = table(0, 0, 160, 120, '#d8a26c');
const COVERS = ['#e9806e', '#6fb3c9', '#f0c05c', '#a58fcb', '#7dbb86', '#e9806e'];
const books = COVERS.map((cover, i) => rect(22 + i * 18, 30 + (i % 3) * 7, 15, 62 - (i % 3) * 7, cover, 2)).join('');
const bookcase = shelf(0, 0, 150, 1, '#d9a878', () => '');
const basin =
  rect(0, 60, 74, 20, '#ffffff', 9) +
  rect(28, 76, 18, 60, '#e4eef3') +
  dot(37, 0, 34, '#f3fbfc') +
  dot(37, 0, 27, '#bfe0ea');
const tub = rect(0, 0, 210, 22, '#ffffff', 11) + shape('10,18,0 200,18,0 184,96 26,96', '#eaf4f8');
const foam = [30, 66, 104, 142, 176].map((x, i) => dot(x, -4 - (i % 2) * 8, 17 - (i % 3) * 3, '#a5dff2')).join('');
const garden = bush(0, 0, 1, '#7fb985') + plant(110, 0, 0.7);
const flowers = ['tulip', 'sunflower', 'rose'].map((kind, i) => icon(kind, i * 58 - 100, -66, 66)).join('');
const kennel =
  rect(-34, -46, 68, 46, '#d8a06a', 4) +
  shape('-46,-42,0 0,-84,0.1 46,-42,0', '#e2765f') +
  shape('-17,0,0 -17,-22 0,-34 17,-22 17,0,0', '#5a3a44');

const board = (x: number, y: number, tilt: number) => turned(tilt, rect(-52, -8, 104, 16, '#c59a70', 3), x, y);
const pane = (look: { readonly curtain?: string }) => moved(194, 200, window(PALETTES.day, 0, 0, 130, 130, look), 0.62);

/** By the number under which the game knows them; 3 and 5 are clothes, and whoever wears them shows them. */
export const FURNISHINGS: Readonly<Record<number, Furnishing>> = {
  1: furnishing(
    [150, 446],
    () => moved(150, 395, lamp, 0.8),
    () => rect(148, 395, 4, 49, '#9a8a8a') + turned(180, icon('light-bulb', -17, -30, 34), 150, 446),
  ),
  2: furnishing(
    [236, 248],
    () => pane({ curtain: '#b79fd2' }),
    () => pane({}) + board(234, 226, -12) + board(236, 262, 8),
  ),
  4: furnishing(
    [418, 600],
    () => moved(382, 560, stove + icon('pot-of-food', 44, -128, 138), 0.42),
    () => moved(382, 560, stove, 0.42),
  ),
  6: furnishing(
    [64, 580],
    () => moved(24, 548, fireplace + icon('fire', 32, 54, 66), 0.72),
    () => moved(24, 548, fireplace, 0.72),
  ),
  7: furnishing([96, 326], () => moved(18, 270, bed(0, 0, 400, '#a58fcb'), 0.48)),
  8: furnishing(
    [330, 80],
    () => roof,
    () => roof + holes,
  ),
  9: furnishing([150, 606], () => moved(106, 566, sofa(0, 0, 330, '#8fb7b5'), 0.4)),
  10: furnishing([226, 660], () => oval(226, 656, 150, 18, '#f2a0ae') + oval(226, 656, 128, 12, '#f9c4cc')),
  11: furnishing([614, 560], () => moved(576, 500, fridge)),
  12: furnishing(
    [524, 622],
    () => moved(486, 590, desk + icon('shortcake', 40, -76, 84), 0.5),
    () => moved(486, 590, desk, 0.5),
  ),
  13: furnishing(
    [38, 470],
    () => moved(10, 424, bookcase + books, 0.5),
    () => moved(10, 424, bookcase, 0.5),
  ),
  14: furnishing([428, 300], () => moved(396, 236, basin)),
  15: furnishing(
    [600, 712],
    () => moved(624, 748, kennel) + icon('dog', 536, 664, 90),
    () => moved(624, 748, kennel),
  ),
  16: furnishing(
    [576, 318],
    () => moved(488, 300, tub + foam + icon('baby-chick', 118, -62, 56), 0.76),
    () => moved(488, 300, tub, 0.76),
  ),
  17: furnishing([330, 300], () => moved(296, 236, cabinet(0, 0, 110, 208, '#cfa27c', 2, 1), 0.66)),
  18: furnishing([316, 466], () => moved(270, 424, frame(0, 0, 190, 130), 0.5)),
  19: furnishing(
    [76, 708],
    () => moved(60, 750, garden + flowers, 0.7),
    () => moved(60, 750, garden, 0.7),
  ),
};
