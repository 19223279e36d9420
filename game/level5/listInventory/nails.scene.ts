// The nails of "bigHand", in whatever state they are.

import { dot, drop, type Hex, light, line, oval, rect, type Svg } from '../../../art/draw.ts';
import { type Drawing, drawing } from '../../../art/index.ts';

/** The middle of each nail, its width and how far it is turned: from the thumb to the little finger. */
export const NAILS = [
  [-228, -236, 46, -38],
  [-78, -520, 46, 0],
  [6, -566, 48, 0],
  [90, -526, 46, 0],
  [168, -448, 40, 0],
] as const;

const nothing = (_nail: number): string => '';

/** `long` is how far they stand out over the fingers, one for all or each its own. `on` draws what is on a nail, its middle being (0, 0). */
export const nails = (
  colour: Hex,
  {
    long: all = 0,
    on = nothing,
  }: { readonly long?: number | readonly number[]; readonly on?: (nail: number) => string } = {},
): Drawing =>
  drawing(
    () =>
      NAILS.map(([x, y, wide, angle], i) => {
        const long = typeof all === 'number' ? all : all[i]!;
        const nail =
          rect(-wide / 2, -32 - long, wide, 62 + long, colour, wide * 0.46) +
          oval(-wide * 0.2, -8 - long / 2, 4, 12 + long / 3, light(colour, 0.6));
        return `<g transform="translate(${x} ${y}) rotate(${angle})">${nail}${on(i)}</g>`;
      }).join(''),
    () => ({ x: -280, y: -720, width: 520, height: 720 }),
  );

/** The same on every nail, whatever colour is there. */
export const onEach = (one: Svg): Drawing =>
  drawing(
    () => NAILS.map(([x, y, , angle]) => `<g transform="translate(${x} ${y}) rotate(${angle})">${one}</g>`).join(''),
    () => ({ x: -280, y: -720, width: 520, height: 720 }),
  );
export const OIL = onEach(
  oval(0, 2, 33, 38, '#ffcf3f', 'opacity=".6"') + oval(-10, -12, 7, 12, '#ffffff', 'opacity=".9"'),
);
export const ALCOHOL = onEach(drop(-14, -12, 8, '#6cc7f5') + drop(10, 4, 10, '#6cc7f5') + drop(-8, 22, 7, '#6cc7f5'));
export const GLUE = onEach(
  dot(0, -12, 17, '#c9ad6c') + dot(0, 8, 12, '#c9ad6c') + dot(0, -12, 14, '#fff8e6') + dot(0, 8, 9, '#fff8e6'),
);

/** Dry skin round each of them. */
export const cuticles = drawing(
  () =>
    NAILS.map(([x, y, wide, angle]) => {
      const shreds = [-1, 0, 1].map(side => line(`${side * wide * 0.4},26 ${side * wide * 0.62},46`, '#ffffff', 7));
      return `<g transform="translate(${x} ${y}) rotate(${angle})">${oval(0, 36, wide * 0.6, 14, '#e8a48c')}${shreds.join('')}</g>`;
    }).join(''),
  () => ({ x: -280, y: -720, width: 520, height: 720 }),
);
/** False nails, as they lie side by side on the shelf. */
export const SET = drawing(() => [-34, 0, 34].map(x => rect(x - 13, -44, 26, 88, '#ff8fb1', 13)).join(''));
