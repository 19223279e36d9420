// Pictures that several families use.

import { dot, line, rect } from '../../art/draw.ts';
import { drawing } from '../../art/index.ts';
import { collage } from './art.ts';
import { picture } from './scene.ts';

/** As far apart as those of the banner. */
const pair = drawing(
  () => rect(0, 0, 14, 100, '#c9824c') + rect(352, 0, 14, 100, '#c9824c'),
  () => ({ x: 0, y: 0, width: 366, height: 100 }),
);
/** The posts on which a banner of that width stands outdoors, from there down to the ground. */
export const bannerPosts = ([x, y]: readonly [x: number, y: number], width: number, ground: number) =>
  picture(pair, { at: [x, (y + ground) / 2], size: [(width * 366) / 376, y - ground] });

/** Shuts one eye to what it sees. */
export const winkingOwl = collage(
  ['icon:owl', 0, 0, 100],
  [drawing(() => dot(0, 0, 26, '#6d4534') + line('-20,4 0,12 20,4', '#3a241b', 6)), 19.5, 24, 34],
);
