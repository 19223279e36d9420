// Cards with a picture and a name: what a level offers to choose from, or deals out one by one.

import { drawUi, type PropName } from '../../art/index.ts';
import type { Item } from '../../game/common/scene.ts';
import { type Art, fitted } from './art.ts';
import { area, group, type Place, picture, type Thing, words } from './scene.ts';

type Pair = readonly [number, number];

/** A card whose picture and name the level fills in while it is played. A long name may take two `lines`. */
export const card = (
  size: Pair = [190, 220],
  place: Place = {},
  { chosen = false, letters = 28, lines = 1 } = {},
): Thing<{ readonly icon: Item; readonly name: Item }> => {
  const [width, height] = size;
  const lineHeight = Math.ceil(letters * 1.1);
  return picture(drawUi('card', width, height, { chosen }), place, {
    icon: area([10, 10], { at: [0, 24] }),
    name: words(
      '',
      { letters, lineHeight, alignY: 'bottom' },
      { at: [0, 44 - height / 2 + ((lines - 1) * lineHeight) / 2], size: [width - 44, lines * lineHeight] },
    ),
  });
};

/** Pictures to fill cards with or to copy, by name; they are never seen themselves. */
export const pictures = <const P extends { readonly [name: string]: Art | PropName }>(
  store: P,
  size = 130,
): Thing<{ readonly [name in keyof P]: Item }> =>
  group(
    Object.fromEntries(
      Object.entries(store).map(([name, what]) => [name, picture(what, { size: fitted(what, size) })]),
    ),
    { hidden: true },
  ) as unknown as Thing<{ readonly [name in keyof P]: Item }>;
