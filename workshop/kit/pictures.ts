// Pictures that several families use.

import { dot, line, oval, pair, rect } from '../../art/draw.ts';
import { drawing, drawProp } from '../../art/index.ts';
import { collage } from './art.ts';
import { picture } from './scene.ts';

/** As far apart as those of the banner. */
const posts = drawing(
  () => rect(0, 0, 14, 100, '#c9824c') + rect(352, 0, 14, 100, '#c9824c'),
  () => ({ x: 0, y: 0, width: 366, height: 100 }),
);
/** The posts on which a banner of that width stands outdoors, from there down to the ground. */
export const bannerPosts = ([x, y]: readonly [x: number, y: number], width: number, ground: number) =>
  picture(posts, { at: [x, (y + ground) / 2], size: [(width * 366) / 376, y - ground] });

/** Shuts one eye to what it sees. */
export const winkingOwl = collage(
  ['icon:owl', 0, 0, 100],
  [drawing(() => dot(0, 0, 26, '#6d4534') + line('-20,4 0,12 20,4', '#3a241b', 6)), 19.5, 24, 34],
);

/** The skipping rope of somebody who hops: from one hand under the feet to the other. */
export const SKIPPING = {
  icon: drawing(
    () =>
      line('-188,-352 -178,-110 0,0 178,-110 188,-352', '#ff8a3c', 7) +
      pair(side => rect(side * 188 - 8, -384, 16, 46, '#3f78e0', 7)),
    () => ({ x: -196, y: -388, width: 392, height: 392 }),
  ),
  at: 'feet',
  size: 392,
  dy: 8,
  z: 90,
} as const;

/** Blown up before somebody's mouth. */
export const bubbleGum = drawing(
  () => dot(0, 0, 30, '#ff8fb8') + dot(-10, -10, 7, '#ffd3e4'),
  () => ({ x: -30, y: -30, width: 60, height: 60 }),
);

const eye = drawProp('icon:eye');
/** The eye of the kit with a coloured lens. */
export const lens = (color: string) => drawing(() => eye.svg().replaceAll('#7d4533', color), eye.box);

/** For both cheeks. */
export const blush = drawing(
  () => oval(24, 15, 24, 15, '#ff7f9c', 'opacity="0.6"') + oval(126, 15, 24, 15, '#ff7f9c', 'opacity="0.6"'),
  () => ({ x: 0, y: 0, width: 150, height: 30 }),
);
