// Pictures of what can be built at home, each in a square of its own, for popups that promise it.

import { group } from '../art/draw.ts';
import { type Drawing, drawing, outfit } from '../art/index.ts';
import { FURNISHINGS } from '../art/places/dollhouse.ts';

const SIZE = 120;

/** As large as the square allows. */
const squared = (what: Drawing): Drawing =>
  drawing(
    () => {
      const { x, y, width, height } = what.box();
      const scale = SIZE / Math.max(width, height);
      const [left, top] = [(SIZE - width * scale) / 2, (SIZE - height * scale) / 2];
      return group(`translate(${left} ${top}) scale(${scale}) translate(${-x} ${-y})`, what.svg());
    },
    () => ({ x: 0, y: 0, width: SIZE, height: SIZE }),
  );

const THINGS: Readonly<Record<string, Drawing>> = {
  ...Object.fromEntries(Object.entries(FURNISHINGS).map(([id, { built }]) => [id, built])),
  3: outfit('sundress', { color: 'teal' }),
  5: outfit('sundress'),
};

export const HOME_PICTURES: Readonly<Record<string, Drawing>> = Object.fromEntries(
  Object.entries(THINGS).map(([id, thing]) => [`bundle/local/buildItem/${id}`, squared(thing)]),
);
