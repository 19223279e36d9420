// Screens on which two homes are seen at once, side by side.

import { rect } from '../../../art/draw.ts';
import { drawing } from '../../../art/index.ts';
import { type Art, picture, type Thing, window } from '../../../workshop/kit/index.ts';

/** From the shelf up, beyond the top of the longest phone. */
const [WIDTH, HEIGHT, Y] = [375, 1380, 210];
const MIDDLE = { left: -187, right: 187 } as const;
/** Where the floor begins in backdrops, and where it begins here: furniture stands there, people further down. */
const [FLOOR, HERE] = [-263, -30];

export const half = (side: 'left' | 'right', wall: Art, place: { readonly hidden?: boolean } = {}): Thing =>
  window([WIDTH, HEIGHT], { wall: picture(wall, { at: [0, HERE - FLOOR - Y] }) }, { at: [MIDDLE[side], Y], ...place });

const line = drawing(
  () => rect(-5, -HEIGHT / 2, 10, HEIGHT, '#ffffff'),
  () => ({ x: -5, y: -HEIGHT / 2, width: 10, height: HEIGHT }),
);
export const border = picture(line, { at: [0, Y] });
